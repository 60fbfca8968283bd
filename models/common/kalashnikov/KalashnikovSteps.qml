import Armourer

// The steps for rifles with a long gas piston on the carrier, and a cover that the return spring holds. The scene
// must have parts with the names used here. It can extend a step by giving one of the same name.
Node {
    TakeApart {
        still: feed.Empty && bullet.Unfired
        Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered && gasTubeLock.Closed }
        Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; still: gasTubeLock.Closed; judgedWhen: !bullet.Unfired
               shows: [carrier, bolt, selector, trigger, hammer] }
        Step { name: "kit out"; brings: kitCase.Off && cleaningRod.Off; through: butt }
        Step { name: "cover, spring out"; brings: cover.Off && spring.Off }
        Step { name: "carrier, bolt out"; brings: carrier.Off && bolt.Off }
        Step { name: "gas tube out"; brings: gasTube.Off; shows: [gasTube, gasTubeLock] }
    }
    PutTogether {
        still: feed.Empty && bullet.Unfired
        Step { name: "gas tube locked"; brings: gasTube.On && gasTubeLock.Closed; judgedWhen: gasTubeLock.Closed && gasTube.Off }
        Step { name: "carrier, bolt in"; brings: carrier.On && !carrier.FarBack && bolt.On; judgedWhen: carrier.On && bolt.Off }
        Step { name: "spring, cover on"; brings: cover.On && spring.On; shows: [carrier, spring, cover] }
        Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, trigger, hammer] }
        Step { name: "kit in"; brings: kitCase.On && cleaningRod.On; still: selector.Safe; through: butt }
        Step { name: "magazine in"; brings: magazine.On; still: selector.Safe }
    }
}
