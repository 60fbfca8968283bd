import Armourer

// 5.56 x 45 mm.
Cartridge { caseLength: 44.7; length: 57.4; head: 9.6; neck: 6.43; caliber: 5.7 }
