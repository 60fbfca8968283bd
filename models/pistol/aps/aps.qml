import QtQuick
import Armourer

Stechkin {
    id: stechkin
    reach: 3.3; material: "lacquered"

    MagazineGun {
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered && bullet.Unfired && selector.Safe && guard.Closed }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired && guard.Closed; handles: [selector, slide] }
            Step { name: "slide off"; brings: slide.Off; handles: [guard, slide] }
            Step { name: "spring off"; brings: recoil.Off; still: guard.Open }
        }
        PutTogether {
            Step { name: "spring on"; brings: recoil.On }
            Step { name: "slide on"; brings: slide.In && guard.Closed }
            Step { name: "selector on safe"; brings: selector.Safe }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; edges: [barrel, selector, stopLever] }
    }
}
