import Armourer

// The steps for submachine guns that fire from an open bolt and swing open on a hinge. The scene must have parts
// called `magazine`, `feed`, `bolt` and `spring`.
Node {
    property SlidingPart hinged // the part of the weapon that swings open
    property Release release

    TakeApart {
        Step { name: "magazine out"; brings: magazine.Off }
        Step { name: "chamber checked"; brings: !feed.Chambered; reaches: bolt.FarBack; shows: bolt }
        Step { name: "receiver open"; brings: hinged.Open; shows: [release, hinged] }
        Step { name: "bolt out"; brings: bolt.Off; shows: [bolt, spring] }
        Step { name: "spring out"; brings: spring.Off; shows: [bolt, spring] }
    }
    PutTogether {
        still: !feed.Chambered
        Step { name: "spring in"; brings: !spring.Off }
        Step { name: "bolt in"; brings: bolt.On; shows: [bolt, spring] }
        Step { name: "receiver closed"; brings: hinged.On; shows: [hinged, release] }
        Step { name: "magazine in"; brings: magazine.On }
    }
}
