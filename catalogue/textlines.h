#pragma once
#include <QObject>

// The line of each interface text in the string tables (resources/i18nStrings), counted from 0. The program replaces %1;
// a soft hyphen marks where a long word may break.
namespace Texts {
Q_NAMESPACE

enum TextLine : int {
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

    // Settings; 16, 21, 23 and 24 also stand in the menus of a game
    Game = 15, // heading
    MistakeEndsGame = 16,
    ShowRateOfFire = 17,
    RecoilShakesView = 18,
    Camera = 20, // heading
    MoveCameraWith = 21, // followed by the choice of the next two
    OneFinger = 23,
    TwoFingers = 24,
    TurnTowardMiddle = 25,
    ReverseDragging = 26,
    UseTouchScreen = 27, // desktops only
    Sound = 28, // heading
    Volume = 29,
    Picture = 30, // heading
    Table = 31, // followed by the choice of the next two
    TableMat = 32,
    TableOak = 33,
    TableWalnut = 34,
    SmoothEdges = 35,
    GlossOfWood = 36,
    Water = 37, // its quality; also the hint of the water button while firing
    FramesPerSecond = 38,
    FramesFree = 39, // first value of the line above: no limit
    ShowFrames = 40,
    FineSeeThrough = 41,
    WaitForScreen = 42, // vertical sync
    Auto = 43, // first value of SmoothEdges

    // Results
    OverallPoints = 44,
    Leaderboard = 45, // hint of the buttons, title of the screen
    ForGold = 46, // before the time and the points needed

    // Model chooser
    SortByYear = 47,
    HiddenInRegion = 48,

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

    // A game: readings and buttons
    Assembled = 61,
    TakenApart = 62,
    RoundsPerMinute = 63, // straight after the number
    TurnOver = 64,
    Pause = 65, // the button, and the title of its menu
    SeeThrough = 66,
    SlowMotion = 67,

    // A game: pause and end menus
    Resume = 68,
    Replay = 69,
    MainMenu = 70,
    NewRecord = 71,
    Result = 72,
    Time = 73,
    Penalty = 74,

    SyncComplete = 78,
    SyncError = 79,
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
    StepOutOfOrder = 92, // title of a lost game
    TooEarly = 128, // a lost lesson, before what it had asked for: %1 is the part that was moved instead
    TutorialFinished = 94,
    TurnBack = 123, // a lesson: the weapon is turned over, but the next part is moved on its first side

    MoveBack = 125, // a lesson: the user has moved a lever, and what is asked for does not move

    TryAgain = 95, // the diagram
    NewAchievement = 96, // title of the pop-up

    AchievementThreeGolds = 98, // after the model's name

    // Game service
    SignIn = 100,
    CompareTimes = 102, // below the leaderboards
    NoLeaderboards = 103, // for the later models
    PlayerName = 104, // asked for when signing in
    ChooseFolder = 105, // where the results shared with others are kept
    NoResultsYet = 106, // an empty leaderboard

    Advertisement = 107,

    // Problems with the stored results that users can fix
    ResultsNotSaved = 108, // %1 is the program's folder
    ResultsDamaged = 109,
    FolderMissing = 101, // %1 is the folder that players share

    // Firing: why pulling the trigger did nothing
    SafetyIsOn = 49,
    StandsOpen = 93,
    NotReady = 97, // %1 is the part to draw
    NothingToFire = 99, // the same
    NoBeltInFeed = 111,
    NoRoundInChambers = 120,
    MagazineNotHome = 121,
    NotAssembled = 122,
    ClipIsIn = 126,

    FullyLoaded = 75, // firing: a magazine or belt has just been filled, or a round was brought to it in vain
    TakeMagazineOut = 110, // firing: rounds were brought to a magazine or belt that is in the weapon, or it was empty as the trigger was pulled
    ChamberNotEmpty = 112, // firing: a round or a speedloader was brought to it in vain
    SomethingInTheWay = 113, // firing, lessons: a part was brought to its place in vain
    HeldInPlace = 77, // firing, lessons: a part was drawn from its place in vain
    NoChamberAtGate = 114, // firing: a round or the ejector rod was brought to the cylinder in vain
    BoltForward = 115, // firing: a clip was brought to its guide in vain, a feed cover pushed down, or a belt dragged out by the bolt
    ActionIsLocked = 116, // firing, lessons: bolt or slide was drawn back in vain
    SafetyHoldsIt = 124, // the same, because of a safety
    HammerHoldsIt = 127, // the same, because of a hammer in its half-cock notch
    PumpIsLocked = 118, // firing: so was the fore-end of a pump gun
    HandleIsDown = 76, // firing: so was a bolt that turns
    TurnGrenade = 117, // firing: a grenade was pushed into its launcher, but not turned home
    ChargeMissing = 119, // firing: a grenade was brought to its launcher without its charge
};
Q_ENUM_NS(TextLine)
constexpr int Count = 129;
constexpr auto NoText = TextLine(-1); // of what has nothing to tell
}
