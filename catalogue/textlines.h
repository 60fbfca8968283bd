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
    NotCocked = 115, // firing: the trigger was pulled in vain, and none of SafetyIsOn to NothingToFire holds
    ShareFolder = 116, // when signing in: what the folder is for
    NameIsNew = 117, // when signing in on a machine with the results of %1
    ThatIsNotMe = 118,

    NowTogether = 119, // half way through BothInOneRun
    OnlyHere = 120, // signed in without a folder
    ComesFirst = 121, // below StepOutOfOrder, above what the tutorial says of the step that was left out
    ResultsGone = 122, // from the shared folder; %1 holds what they were
    TakeSafetyOff = 123, // as a round for whoever fires begins; likewise WorkAction to PressTrigger, in their order
    // Why the trigger was pulled in vain: what must be mended first stands first
    SafetyIsOn = 124,
    StandsOpen = 125,
    NothingToFire = 126,
    MagazineIsFull = 127, // by now, or a loose round was pushed in all the same
    HalfCock = 128, // at which old revolvers are loaded
    ChambersAreFull = 129,
    CaseIsEmpty = 130, // it was brought to a chamber
    BarrelIsEmpty = 131, // of two: its trigger was pulled in vain
    SafetyOffForThat = 132, // below ComesFirst and a trigger that a safety blocks
    DrawItBack = 133, // an open action that was pushed forward, and whose catch no finger reaches
    ClipOnceEmpty = 134, // it was brought to a closed action that would only run home again
    CloseIt = 135, // below ComesFirst and what stands open, as barrels do that break
    CatchItOpen = 136, // a clip was brought to a closed action whose catch no magazine raises, but a finger
    TakeItOff = 137, // in place of ComesFirst, above what was put on too early
    HoldItBack = 138, // a loose round was brought to a closed action that would only run home again
    TurnItAside = 139, // a cocked cocking piece that is its own safety was only drawn
    OnlyForFiring = 140, // a stock was to fold while the weapon is taken apart
    CoverIsOpen = 141, // under which a belt is to lie: the trigger was pulled
    IntoItsNotch = 142, // below ComesFirst and a charging handle
    OutOfItsNotch = 143,
    WorkAction = 144,
    DrawHammer = 145,
    PressTrigger = 146,
    LayBeltIn = 147, // below ComesFirst and a belt that lies beside its feed; or single rounds were brought
    PutInFull = 148, // a clip or magazine that lies there: single rounds were brought
    PressIt = 149, // below ComesFirst and a trigger
    DrawUntilEmpty = 150, // below ComesFirst and an action that throws the clip out after the last round
    TooEarly = 151, // above a part that was moved before its turn, which has cost nothing yet
    OpenIt = 152, // below ComesFirst and what was shut before the part that goes into it
    HadToComeFirst = 153, // in place of ComesFirst, above a step that was done too late
};
Q_ENUM_NS(TextLine)
constexpr int Count = HadToComeFirst + 1;
}
