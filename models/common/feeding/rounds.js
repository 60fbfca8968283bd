.pragma library

// The rounds that weapons fire, by name. All lengths are in mm. `head`, `neck`, `caliber` (the
// bullet's) and `rim` are diameters; `rim` is given only if it is wider than the case. The head of
// a shotgun shell is of brass, up to the length `brassHead`.
const known = {
    "22 LR": { caseLength: 15.6, length: 25.4, head: 5.7, neck: 5.7, caliber: 5.7, rim: 6.6 },
    "32 ACP": { caseLength: 17.3, length: 25, head: 9.1, neck: 8.5, caliber: 7.9 },
    "380 ACP": { caseLength: 17.3, length: 25, head: 9.5, neck: 9.5, caliber: 9 },
    "9x18": { caseLength: 18.1, length: 25, head: 9.95, neck: 9.9, caliber: 9.25 },
    "9x19": { caseLength: 19.15, length: 29.7, head: 9.93, neck: 9.65, caliber: 9.01 },
    "455 Webley": { caseLength: 19.6, length: 31.2, head: 12.2, neck: 12.1, caliber: 11.5, rim: 12.8 },
    "38/200": { caseLength: 19.7, length: 31.5, head: 9.8, neck: 9.8, caliber: 9.2, rim: 11.3 },
    "8x22 Nambu": { caseLength: 21.9, length: 31.8, head: 10.5, neck: 8.7, caliber: 8.1 },
    "7.5x23R": { caseLength: 22.6, length: 34, head: 9.6, neck: 8.4, caliber: 7.8, rim: 11 },
    "45 ACP": { caseLength: 22.8, length: 32.4, head: 12.2, neck: 12, caliber: 11.5 },
    "7.62x25": { caseLength: 25, length: 34.8, head: 9.95, neck: 8.5, caliber: 7.8 },
    "7.63x25": { caseLength: 25.1, length: 34.4, head: 9.9, neck: 8.4, caliber: 7.8 },
    "5.7x28": { caseLength: 28.9, length: 40.5, head: 7.95, neck: 6.4, caliber: 5.7 },
    "4.6x30": { caseLength: 30.5, length: 38.5, head: 8, neck: 5.3, caliber: 4.65 },
    "38 Special": { caseLength: 31, length: 37.4, head: 9.6, neck: 9.6, caliber: 9.1, rim: 11 },
    "357 Magnum": { caseLength: 32.8, length: 40.4, head: 9.6, neck: 9.6, caliber: 9.1, rim: 11 },
    "45 Colt": { caseLength: 32.6, length: 40.6, head: 12.2, neck: 12.1, caliber: 11.5, rim: 13 },
    "50 AE": { caseLength: 32.6, length: 40.9, head: 13.1, neck: 13.6, caliber: 12.7 },
    "30 Carbine": { caseLength: 32.8, length: 42.7, head: 9.14, neck: 8.53, caliber: 7.82 },
    "7.92x33": { caseLength: 33, length: 48, head: 11.95, neck: 9.1, caliber: 8.2, caseMaterial: "steel" },
    "44-40": { caseLength: 33.1, length: 40.4, head: 11.9, neck: 11.3, caliber: 10.85, rim: 13.7 },
    "7.62x39": { caseLength: 38.7, length: 56, head: 11.35, neck: 8.6, caliber: 7.92 },
    "9x39": { caseLength: 38.7, length: 56, head: 11.35, neck: 10.3, caliber: 9.25, caseMaterial: "olive" },
    "7.62x38R": { caseLength: 38.9, length: 38.9, head: 8.5, neck: 7.3, caliber: 7.3, rim: 9.8 },
    "5.66x39": { caseLength: 39.5, length: 150, head: 10, neck: 6.3, caliber: 6.3, caseMaterial: "olive", bulletMaterial: "steel" },
    "5.45x39": { caseLength: 39.8, length: 57, head: 10, neck: 6.3, caliber: 5.6, caseMaterial: "olive" },
    "5.8x42": { caseLength: 42.2, length: 58, head: 10.42, neck: 6.65, caliber: 6 },
    "5.56x45": { caseLength: 44.7, length: 57.4, head: 9.6, neck: 6.43, caliber: 5.7 },
    "12/70": { caseLength: 50, length: 58, head: 22.5, neck: 20.3, caliber: 20.3, caseMaterial: "hull", bulletMaterial: "hull", brassHead: 14 },
    "6.5x50": { caseLength: 50.7, length: 76, head: 12, neck: 7.4, caliber: 6.7 },
    "7.62x51": { caseLength: 51.2, length: 71.1, head: 11.94, neck: 8.72, caliber: 7.82 },
    "6.5x52": { caseLength: 52.5, length: 76.5, head: 11.42, neck: 7.52, caliber: 6.8 },
    "7.62x54R": { caseLength: 53.72, length: 77.16, head: 12.4, neck: 8.53, caliber: 7.92, rim: 14.3 },
    "6.5x55": { caseLength: 55, length: 80, head: 12.2, neck: 7.6, caliber: 6.71 },
    "7.5x55": { caseLength: 55.6, length: 77.7, head: 12.6, neck: 8.5, caliber: 7.8 },
    "303 British": { caseLength: 56.44, length: 78.11, head: 12, neck: 8.64, caliber: 7.92, rim: 13.8 },
    "7.92x57": { caseLength: 57, length: 80.6, head: 11.95, neck: 9.08, caliber: 8.22 },
    "30-06": { caseLength: 63.35, length: 84.84, head: 12.01, neck: 8.63, caliber: 7.82 },
    "12.7x99": { caseLength: 99.3, length: 138, head: 20.4, neck: 14.2, caliber: 12.98 },
    "14.5x114": { caseLength: 114, length: 155.8, head: 26.95, neck: 16.5, caliber: 14.88 },
};

function called(name) {
    if (!(name in known))
        throw new Error("models/common/feeding/rounds.js has no round " + name);
    return known[name];
}

// The outline of the case, from the middle of its base to its mouth: x, radius, x, radius ...
function caseOutline(mm) {
    const r = mm.head / 2, neck = mm.neck / 2, mouth = -mm.caseLength, isBottle = mm.neck < mm.head * 0.85;
    return (mm.rim ? [0,0, 0,mm.rim / 2, -1.4,mm.rim / 2, -1.4,r] : [0,0, 0,r, -1.4,r, -1.8,r * 0.84, -2.8,r * 0.84, -3.6,r])
        .concat(isBottle ? [mouth * 0.79,r * 0.89, mouth * 0.88,neck] : [], [mouth,neck]);
}

// The outline of the bullet from the case's mouth to its tip: x, radius, x, radius ... Short bullets (pistols) are
// round, long ones (rifles) are pointed.
function bulletOutline(mm) {
    const out = mm.length - mm.caseLength;
    return (out < mm.caliber * 1.5 ? [0,1, 0.25,0.99, 0.5,0.91, 0.7,0.78, 0.85,0.61, 0.95,0.39, 1,0] : [0,1, 0.25,1, 0.65,0.7, 1,0.12, 1,0])
        .map((part, i) => part * (i % 2 ? mm.caliber / 2 : -out));
}

function bullet(name) {
    const mm = called(name), r = mm.caliber / 2;
    return [1.2 * r,0, 1.2 * r,0.88 * r, 0.9 * r,r].concat(bulletOutline(mm));
}
