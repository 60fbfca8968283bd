#pragma once
#include <QObject>

// Where each text of the interface stands in the string tables (resources/i18nStrings), from 0.
// %1 stands for what the program puts in; a soft hyphen shows where a long word may break.
namespace Texts {
Q_NAMESPACE

enum TextLine {
    // Main menu: tabs on the left
    SettingsTab = 0,
    ResultsTab = 1,
    DescriptionTab = 2,
    AchievementsTab = 3,
    LinksTab = 4,

    // Main menu: buttons below the showcase
    Tutorial = 5,
    AgainstTheClock = 6, // opens the three timed modes
    Fire = 7,
    TakeApart = 8, // also the name of its result
    PutTogether = 9,
    BothInOneRun = 10,
    Diagram = 11,
    Video = 12,
    Back = 13,
    Close = 14, // pop-ups, panels, the diagram

    // Settings; 16 and 21 to 24 also stand in the menus of a round
    Round = 15, // heading
    MistakeEndsRound = 16,
    ShowRateOfFire = 17,
    RecoilShakesView = 18,
    VibrateWithEachShot = 19,
    Camera = 20, // heading
    MoveCameraWith = 21, // followed by the choice of the next three
    Tilt = 22,
    OneFinger = 23,
    TwoFingers = 24,
    TurnTowardMiddle = 25,
    ReverseDragging = 26,
    UseTouchScreen = 27, // desktops only
    Sound = 28, // heading
    Volume = 29,
    Picture = 30, // heading
    Table = 31, // followed by the choice of the next three
    TableMat = 32,
    TableOak = 33,
    TableWalnut = 34,
    SmoothEdges = 35,
    GlossOfWood = 36,
    Water = 37, // quality of the water; also the hint of the water button while firing
    FramesPerSecond = 38,
    FramesFree = 39, // first value of the line above: no limit
    ShowFrames = 40,
    FineSeeThrough = 41,
    WaitForScreen = 42, // vertical sync
    Off = 43, // first value of SmoothEdges

    // Results
    OverallPoints = 44,
    Leaderboard = 45, // hint of the buttons, title of the screen
    ForGold = 46, // before the time and the points needed

    // Model chooser
    SortByYear = 47,
    HiddenInRegion = 48,

    // A model without a scene; %1 is its name
    NotThereYet = 49,

    MachineGuns = 50,
    AssaultRifles = 51,
    SubmachineGuns = 52,
    Rifles = 53,
    Shotguns = 54,
    Pistols = 55,
    Revolvers = 56,
    Launchers = 57,

    CouldNotOpen = 58, // a scene that failed to load; %1 is the model's name

    // Links
    RateInStore = 59,
    OurPage = 60,

    // A round: readings and buttons
    Assembled = 61,
    Disassembled = 62,
    RoundsPerMinute = 63, // straight after the number
    TurnOver = 64,
    Pause = 65, // the button, and the title of its menu
    SeeThrough = 66,
    SlowMotion = 67,

    // A round: pause and end menus
    Resume = 68,
    Replay = 69,
    MainMenu = 70,
    NewRecord = 71,
    Result = 72,
    Time = 73,
    Penalty = 74,

    SyncStart = 75,
    SyncLoading = 76,
    SyncSaving = 77,
    SyncComplete = 78,
    SyncError = 79, // details may follow it
    DiagramLoading = 80, // before the percentage
    DiagramError = 81,
    Version = 82, // before the number
    PointsSuffix = 83, // straight after the number
    SecondsSuffix = 84, // straight after the number
    AchievementLocked = 85,
    AchievementShared = 86,
    AchievementMarket = 87,
    AchievementLaunches = 88,
    AchievementAdvert = 89,
    AchievementJam = 90,

    Points = 91,
    StepOutOfOrder = 92, // title of a lost round
    MistakeHelp = 93, // below that title, above the switch MistakeEndsRound
    TutorialFinished = 94,

    TryAgain = 95, // the diagram, a scene that failed
    NewAchievement = 96, // title of the pop-up

    Minutes = 97, // a duration in words: "%1 min", then "%1 s" after a space
    AchievementThreeGolds = 98, // after the model's name
    Seconds = 99,

    // Game service
    SignIn = 100,
    SignOut = 101,
    CompareTimes = 102, // signed out: why to sign in; signed in: above the leaderboards
    NoLeaderboards = 103, // for the later models
    PlayerName = 104, // asked for when signing in
    ChooseFolder = 105, // where the results shared with others are kept
    NoResultsYet = 106, // an empty leaderboard

    Advertisement = 107,

    // What went wrong with the results, for the user to mend
    ResultsNotSaved = 108, // %1 is the program's folder
    ResultsDamaged = 109,
    FolderMissing = 110, // the folder that players share: %1, as in the next line
    FolderNotWritable = 111,
    PlayerIsKnown = 112, // when signing in; %1 is the name
    ThatIsMe = 113,

    WaterQuality = 114,
    ShareFolder = 115, // when signing in: what the folder is for
    NameIsNew = 116, // when signing in on a machine with the results of %1
    ThatIsNotMe = 117,

    OnlyHere = 118, // signed in without a folder
    ResultsGone = 119, // from the shared folder; %1 holds what they were

    // Firing: why the trigger was pulled in vain
    SafetyIsOn = 120,
    StandsOpen = 121,
    NotCocked = 122,
    NothingToFire = 123,
};
Q_ENUM_NS(TextLine)
constexpr int Count = NothingToFire + 1;
}
