import Armourer

// The steps for pistols whose slide comes off to the front together with barrel and recoil spring. The scene must have parts called
// `magazine`, `feed`, `slide`, `barrel` and `recoil`. It adds what holds the slide on: `Step { name: "slide off"; brings: slideStop.Off }`.
Node {
    TakeApart {
        Step { name: "magazine out"; brings: magazine.Off }
        Step { name: "chamber checked"; reaches: feed.Empty; shows: slide }
        Step { name: "slide off"; brings: slide.Off; still: feed.Empty }
        Step { name: "barrel out"; brings: recoil.Off && barrel.Off; still: feed.Empty }
    }
    PutTogether {
        still: feed.Empty
        Step { name: "barrel in"; brings: barrel.On && recoil.On }
        Step { name: "slide on"; brings: !slide.Off; reaches: slide.On }
        Step { name: "magazine in"; brings: magazine.On }
    }
}
