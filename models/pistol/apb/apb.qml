import QtQuick
import Armourer

// The silenced Stechkin: a tube round its barrel carries a silencer, which hangs below the line of sight, and a stock of
// bent wire slides onto the grip.
Stechkin {
    id: stechkin
    reach: 4
    onBarrel: tube; onMuzzle: silencer
    magazineAt: "1.5,0,1.75"; ammoAt: "2.9,-0.07,1.4"

    SlidingPart { // catches the gas that the barrel's holes let out
        id: tube
        position: "-2.6,0,0.45"; mass: 0.06
        home: "-0.80,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.3 }
        Stretch { to: "-2.3,0,0"; letGo: Stretch.Stays }
        leavesWhen: recoil.Off && slide.Off; fitsWhen: recoil.Off && slide.Off
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelLight"
        Lathe { profile: [-1.62,0.048, -1.62,0.0655, -0.14,0.0655, -0.14,0.0635, -1.42,0.0635, -1.42,0.048] }
        Lathe { material: "steel"; profile: [-1.46,0.064, -1.466,0.0685, -1.472,0.064]; count: 10; step: "-0.014,0,0" } // thread
        TouchBox { position: "-0.88,0,0"; size: "1.5,0.2,0.2" }
    }

    MuzzleDevice {
        id: silencer
        silences: true
        position: "-2.4,0,-1.5"; mass: 0.35
        home: "-2.3,0,0"
        Stretch { name: "Screwing"; to: "-2.45,0,0"; turnsTo: "720,0,0"; letGo: Stretch.Stays }
        Stretch { to: "-2.7,0,0"; letGo: Stretch.Stays }
        leavesWhen: slide.In; fitsWhen: slide.In && tube.On
        thrownOffWhen: silencer.Screwing && slide.thrownBack // a shot blows it off the last turns of its thread
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelHeavy"
        Lathe { axis: -0.045; profile: [-1.44,0.07, -1.44,0.12, -1.47,0.155, -1.50,0.165, -3.69,0.165, -3.72,0.15, -3.72,0.04] }
        Lathe { axis: -0.045; flutes: 28; depth: 0.005; profile: [-1.56,0.16, -1.56,0.171, -1.80,0.171, -1.80,0.16] }
        Lathe { axis: -0.045; profile: [-3.50,0.16, -3.505,0.169, -3.515,0.169, -3.52,0.16]; count: 2; step: "0.06,0,0" }
    }

    SlidingPart { // a foot in the slot of the grip's back strap, and a loop of wire
        id: stock
        position: "0.9,0,-1.4"; mass: 0.2
        home: "0.75,0,-0.85"
        Stretch { to: "0.91,0,-1.65"; letGo: Stretch.Stays }
        soundUnlock: "latchHeavy"; soundHome: "latchHeavy"; soundFallDown: "fallSteel"
        leavesWhen: silencer.Off; fitsWhen: slide.In
        Extrusion { width: 0.13; bevel: 0.012; round: 0.02; outline: [0.665,-0.46, 0.80,-1.24, 0.87,-1.24, 0.86,-1.12, 0.775,-0.58, 0.74,-0.46] }
        Strip { width: 0.05; thickness: 0.05; round: 0.09; path: [0.73,-0.56, 0.96,-0.50, 2.74,-0.36, 2.90,-0.42, 2.97,-1.16, 2.90,-1.24, 2.82,-1.16, 2.72,-0.66, 2.62,-0.60, 1.0,-0.72, 0.80,-0.86] }
        Extrusion { width: 0.09; bevel: 0.01; round: 0.02; outline: [1.95,-0.66, 1.95,-0.40, 2.03,-0.395, 2.03,-0.655] }
    }

    MagazineGun {
        round: stechkin.round
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered && selector.Safe }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired; handles: [selector, slide] }
            Step { name: "silencer off"; brings: silencer.Off }
            Step { name: "stock off"; brings: stock.Off }
            Step { name: "slide off"; brings: slide.Off; handles: [guard, slide] }
            Step { name: "spring off"; brings: recoil.Off }
            Step { name: "tube off"; brings: tube.Off }
        }
        PutTogether {
            Step { name: "tube on"; brings: tube.On }
            Step { name: "spring on"; brings: recoil.On }
            Step { name: "slide on"; brings: slide.In && guard.Closed; handles: [slide, guard] }
            Step { name: "selector on safe"; brings: selector.Safe }
            Step { name: "stock on"; brings: stock.On }
            Step { name: "silencer on"; brings: silencer.On }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [grips, slide, silencer] }
        SeeThrough { level: 2; glass: [frame, grips, slide, magazine, silencer, tube]; edges: [selector, stopLever] }
    }
}
