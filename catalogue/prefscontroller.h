#pragma once
#include <QMetaEnum>
#include <QString>
#include <array>
#include <functional>
#include <map>
#include <vector>

// The catalogue of all models, the user's results with each of them, and the user's settings.
class PrefsController {
    Q_GADGET
public:
    // The names are keys of the store, the saved game, the scenes and the resources; the order is that of
    // every list of models.
    enum CurrentWeapon {
        rpg7,
        ptrs41,
        ptrd41,

        m249,
        pkm,
        m240,
        m60,
        rpd,
        mg42,
        dp27,
        bar1918a2,
        lewis,

        sigmcx,
        ak12,
        sig516,
        hk416,
        scar,
        fnf2000,
        tar21,
        ak107,
        qbz95,
        g36,
        sr3m,
        m4a1,
        oc14,
        _9a91,
        an94,
        k2,
        l85a2,
        sig551,
        type81,
        ak74m,
        aks74u,
        aug,
        ar70,
        famas,
        apspec,
        vz58,
        ak,
        stg44,
        af,

        vector,
        scorpion3,
        mp7,
        pp2000,
        ump,
        pp19,
        mp9,
        pp91kedr,
        pp90,
        p90,
        mac11,
        mp5,
        vz61,
        uzi,
        m3grease,
        pps43,
        ppk42,
        sten,
        PPSh41,
        ppd40,
        mp40,
        suomi,
        m1928,

        vss,
        m82,
        svd,
        g3a3,
        m14,
        fnfal,
        sks,
        fg42,
        m1carbine,
        svt40,
        avs36,
        m1garand,
        k31,
        arisaka38,
        m1903a4,
        mauser98k,
        smle,
        krag1894,
        mosin,
        carcano,
        win1873,

        BenelliM4,
        saiga12,
        mc255,
        usas12,
        spas12,
        izh27,
        boomstick,
        mossberg500,
        rem870,
        win1912,
        win1887,

        p320,
        gsh18,
        p99,
        PYa,
        fn57,
        usp,
        p226,
        tec9,
        deagle,
        glock17,
        BerettaM9,
        cz75,
        apb,
        spp1,
        pb,
        ruger2,
        aps,
        pm,
        p38,
        bhp,
        tt,
        ppk,
        nambu14,
        m1911a1,
        schwarzlose1908,
        p08,
        c96,

        ChiappaRhino,
        python,
        m1909,
        landstad1900,
        webleyfosbery,
        nagant,
        webley4,
        coltsaa,
    };
    Q_ENUM(CurrentWeapon)

    enum WeaponType { ar, smg, mg, rifle, pistol, revolver, shotgun, launcher };
    Q_ENUM(WeaponType)
    enum ResultType { assembling, disassembling, disassembling_assembling };
    Q_ENUM(ResultType)
    enum MedalType { gold, silver, bronze, no_medal };
    Q_ENUM(MedalType)
    enum CurrentLeftPanelItem { prefs, results, info, achieves, additional };
    Q_ENUM(CurrentLeftPanelItem)

    template <class Enum> static QString nameOf(Enum value) { return QMetaEnum::fromType<Enum>().valueToKey(value); }

    // The three kinds of run, by the names that the menus and the leaderboards use.
    struct Kind {
        ResultType type;
        const char *code;
    };
    static constexpr Kind kinds[] = {{disassembling, "d"}, {assembling, "a"}, {disassembling_assembling, "da"}};
    template <class Value> struct PerKind {
        Value assembling, disassembling, disassembling_assembling;
        Value *of(ResultType kind) // null for an unknown kind
        {
            return kind == PrefsController::assembling                 ? &assembling
                   : kind == PrefsController::disassembling            ? &disassembling
                   : kind == PrefsController::disassembling_assembling ? &disassembling_assembling
                                                                       : nullptr;
        }
        const Value *of(ResultType kind) const { return const_cast<PerKind *>(this)->of(kind); }
    };
    using Result = PerKind<float>; // s; 0: none yet
    using PtResult = PerKind<int>;
    using MedalResult = PerKind<MedalType>;

    // The time in seconds that earns a medal, and the points for a run in that time.
    struct Norm {
        float time = 0;
        int points = 0;
    };
    struct Norms : std::array<Norm, 3> { // gold, silver, bronze
        Norms() = default;
        Norms(float bronze, float silver, float gold);
    };
    using Normative = PerKind<Norms>;

    // The names of the leaderboards and achievements in the game service.
    struct ScoreIDs {
        PerKind<QString> boards;
        QString allGoldAchieveId;
    };
    struct AchieveIds {
        QString OverallPointsId, JamedM4A1, is100Launches, isAds, isMarket, isShared, aks74Gold;
    };

    struct WeaponPrefs {
        explicit WeaponPrefs(CurrentWeapon w);
        int gameReleaseOrder = 0; // from 1; models after LastWithLeaderboards have no leaderboards
        WeaponType weaponType = ar;
        CurrentWeapon weapon;
        QString gunName;
        QString description; // the name that users see
        ScoreIDs GooglePlayIDs;
        Normative normative;
        Result result{0, 0, 0};
        PtResult ptResult{0, 0, 0};
        MedalResult medalResult{no_medal, no_medal, no_medal};
        bool isAllGold = false;
        int allGoldAchievePoints = 0;
        QString urlYoutubeTutorial;
        bool isHero = false;
        bool isRestricted = false; // hidden where Init::isRestrictedRegion

        int calcPtResult(float result, ResultType resultType) const;
        MedalType calcMedalResult(int pt_result, ResultType resultType) const;
        float goldTime(ResultType kind) const { return normative.of(kind) ? normative.of(kind)->front().time : 0; }

        void Init(); // reads the stored best times
        bool trySetResult(float res, ResultType res_type); // true: a new best time
        void refreshPtResults();
    };
    static constexpr int LastWithLeaderboards = 65;

    static inline std::map<CurrentWeapon, WeaponPrefs> WeaponsPrefs;
    static inline AchieveIds GooglePlayAchieveIds;
    static inline int OverallPts = 0; // the points of all best times

    static WeaponPrefs &GetCurrWeaponPrefs() { return GetCurrWeaponPrefs(currentWeapon); }
    static WeaponPrefs &GetCurrWeaponPrefs(CurrentWeapon weapon) { return WeaponsPrefs.at(weapon); }

    static void Init(); // builds the catalogue
    static void loadPrefs(); // once, before anything reads a setting
    static void saveCurrent(); // after every change of a setting

    // Other folders add functions to this list. They run once catalogue and settings are loaded: first the achievements, then
    // the game service.
    static inline std::vector<std::function<void()>> onLoaded;

    static inline CurrentWeapon currentWeapon = ak;
    static inline CurrentLeftPanelItem currentLeftPanelItem = prefs;
    static inline int runCounter = 0;
    static inline bool penaltyIsGameOver = false;
    static inline bool showRateOfFire = true;
    static inline bool shakeOnRecoil = true;
    static inline bool vibrateOnFire = false;
    static inline bool showShadows = true;
    static inline bool useAccelCamera = false;
    static inline bool useCameraLookToCenter = true;
    static inline bool invertCameraMove = true;
    static inline bool winDesktopForceTouchInput = false;
    static inline bool oneFingerCameraMove = true;
    static inline bool GPGLoggedIn = false;
    static inline bool GameCenterLoggedIn = false;
    static inline int tableTextureID = 0; // 0 to 2
    static inline float audioVolume = 1; // 0 to 1
    static inline bool sortReleaseOrder = false;
    static inline bool xRayHiQuality = true;
    static inline bool showFPS = false;
    static inline int targetFPS2 = 9; // 0: as the screen; 1 to 9: 30 to 240, see Init::capFrameRate
    static inline bool Glossiness = true;
    static inline bool VSync = false;
    static inline int AntialiasingLevel = 0; // 0 to 3: off, 2, 4, 8 samples
    static inline int GlossLevel = 1; // 0 to 2
    static inline int WaterQualityLevel = 3; // 0 to 3
};
