import Armourer

Stechkin {
    id: stechkin
    material: "lacquered"

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired && selector.Safe && guard.Closed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired && guard.Closed; shows: [selector, slide] }
            Step { brings: slide.Off; shows: [guard, slide] }
            Step { brings: recoil.Off; still: guard.Open }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: recoil.On }
            Step { brings: slide.On && guard.Closed }
            Step { brings: selector.Safe }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; edges: [barrel, selector, stopLever] }
    }
}
