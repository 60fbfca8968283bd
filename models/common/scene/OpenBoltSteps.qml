import Armourer

// The steps for submachine guns that fire from an open bolt and swing open on a hinge. The scene must have parts
// called `magazine`, `bolt` and `spring`.
Node {
    property SlidingPart hinged // the part of the weapon that swings open
    property Release release

    TakeApart {
        Step { name: "magazine out"; brings: magazine.Off }
        Step { name: "chamber checked"; once: bolt.FarBack; handles: bolt }
        Step { name: "receiver open"; brings: hinged.Open; handles: [release, hinged] }
        Step { name: "bolt out"; brings: bolt.Off; handles: [bolt, spring] }
        Step { name: "spring out"; brings: spring.Off; handles: [bolt, spring] }
    }
    PutTogether {
        Step { name: "spring in"; brings: !spring.Off }
        Step { name: "bolt in"; brings: bolt.On; handles: [bolt, spring] }
        Step { name: "receiver closed"; brings: hinged.On; handles: [hinged, release] }
        Step { name: "magazine in"; brings: magazine.On }
    }
}
