import Armourer

// Of pistols whose slide comes off to the front with barrel and recoil spring in it. Their scenes call the parts magazine,
// feed, bullet, slide, barrel and recoil, and add what keeps the slide on: `Step { name: "slide off"; brings: slideStop.Off }`.
Node {
    TakeApart {
        Step { name: "magazine out"; brings: magazine.Off }
        Step { name: "chamber checked"; now: feed.Empty; handles: slide }
        Step { name: "slide off"; brings: slide.Off }
        Step { name: "barrel out"; brings: recoil.Off && barrel.Off }
    }
    PutTogether {
        Step { name: "barrel in"; brings: barrel.On && recoil.On }
        Step { name: "slide on"; brings: !slide.Off; now: slide.In }
        Step { name: "magazine in"; brings: magazine.On }
    }
}
