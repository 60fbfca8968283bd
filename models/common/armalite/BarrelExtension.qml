import Armourer

// The ring behind a barrel in which the bolt's lugs lock. The closed bolt's face is at x 0.
Lathe { material: "steel"; profile: [0.05,0.051, 0.05,0.066, -0.085,0.066, -0.085,0.045] }
