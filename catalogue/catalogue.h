// The catalogue: all models, and what is known about each.
#pragma once
#include "besttimes.h"
#include <map>

class Catalogue {
    Q_GADGET
public:
    // The names are keys of the store, the saved game, the scenes and the resources; the order is that of
    // every list of models.
    enum Model {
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
    Q_ENUM(Model)

    enum ModelKind { ar, smg, mg, rifle, pistol, revolver, shotgun, launcher };
    Q_ENUM(ModelKind)

    struct ModelEntry : BestTimes {
        explicit ModelEntry(Model model);
        QString file(const QString &ending) const; // "qml": its scene; the others of the model's name lie beside it
        bool hasLeaderboards() const { return releaseOrder <= 65; } // later models have none

        Model model;
        ModelKind kind = ar;
        int releaseOrder = 0; // from 1
        QString title, videoAddress;
        int allGoldPoints = 0;
        bool isHero = false; // has a star in the menu
        bool isRestricted = false; // hidden where Startup::isRestrictedRegion
    };
    static inline std::map<Model, ModelEntry> entries;
    static ModelEntry &entryOf(Model model) { return entries.at(model); }

    static inline Model currentModel = ak; // chosen in the menu, or opened last; a setting keeps it
    static ModelEntry &currentEntry() { return entryOf(currentModel); }

    static int earnedPoints(); // for the best times with all models

    static void fillCatalogue(); // reads the best times, too
};
