#include "engine/folders.h"
#include "engine/shape.h"
#include "toolbox.h"

class Slips : public ToolboxGame {};

// Mistakes in a scene are reported with file and line, and none of them ends the program.
TEST_F(Slips, AreToldAndEndNothing)
{
    const QString box = "hand/tests/toolbox.qml", pistol = "models/pistol/tt/tt.qml", more = "GameController {";
    const struct {
        QString file, from, to, told;
    } slips[] = {
        {box, "RootDetail {", "SlidingPart { mass: 1; fittedAt: \"0,0,0\"; Stretch { to: \"0,0,1\" }", "the scene has no RootDetail"},
        {box, "ModelScene {", "Node {", "let the scene grow from ModelScene"},
        {box, "ModelScene {", "ModelScene { mmPerUnit: -4;", "mmPerUnit must be above 0"},
        {box, more, "ScrewHead { x: 0; z: 0; drive: \"hexx\" }", "drive is none of slot, cross, hex, torx"},
        {pistol, "cartridge: \"7.62x25\";", "", "has no round"},
        {pistol, "cam: [", "cam: [0]; property var unused: [", "Hammer: cam lacks a number"},
        {box, "tableAt: \"1.4,0,0.4\"", "tableAt: Qt.vector3d(1.4, NaN, 0)", "tableAt holds what is no number"},
        {box, "mass: 0.2", "mass: NaN", "mass holds what is no number"},
        {box, more, "Node { position: Qt.vector3d(NaN, 0, 0) }", "position holds what is no number"},
        {"models/mg/mg42/mg42.qml", "latches: coverLatch", "latches: position", "latches names what is no part"},
        {box, "fittedAt: \"0,0,0.1\"", "", "it needs fittedAt"},
        {box, more, "Node { position: \"250,0,0\" }", "it stands too far away: numbers are units, not mm"},
        {box, "mass: 0.2", "fittedTo: tray; mass: 0.2", "fittedTo names the part itself"},
        {box, "TakeApart {", "Node { id: wall } TakeApart { Step { brings: lid.Off; shows: [wall] }", "wall is a node that never moves"},
        {box, more, "Driven { ledBack: [0,0, 1,1] }", "it needs led, too"},
        {box, "mass: 0.2", "starts: \"Misspelt\"; mass: 0.2", "it starts on a stretch that it lacks"},
        {box, "\"Hinged\"", "\"Between\"", "no Stretch can be called Between"},
        {box, more, "Toggle { soundToggle: \"\" }", "it has no notch"},
        {box, more, "FoldingPart {}", "no finger can move it"},
        {box, more, "FoldingPart { swings: [0, 200] }", "it may swing the other way"},
        {box, more, "Release { swings: [0, 360] }", "it may swing the other way"},
        {box, more, "RootDetail {}", "it needs rootDetail: the scene has no RootDetail, or several"},
        {box, more, "SeeThrough { level: 3 }", "level must be from 0 to 2"},
        {box, "tableAt: \"1.4,0,0.4\"", "tableAt: \"14,0,0.4\"", "its tableAt lies beyond the table"},
        {pistol, "ModelScene {", "ModelScene { round: null;", "it has no template for its Round"},
        {box, more, "Trigger { swings: [70, 95] }", "it needs swings to a smaller angle"},
        {"models/revolver/nagant/nagant.qml", "swings: [20,68]", "", "Hammer: it needs swings"},
        {"models/revolver/nagant/nagant.qml", "Sear { state: Hammer.Cocked;", "Sear { state: Hammer.Notched;",
         "it needs a Sear for Hammer.Cocked"},
        {"models/revolver/nagant/nagant.qml", "Sear { state: Hammer.Fallen; at: 25;", "Sear { state: Hammer.Fallen; at: 0;",
         "it never reaches its Sear at 0"},
        {"models/revolver/nagant/nagant.qml", "Sear { state: Hammer.Cocked;", "Sear { stands: true; state: Hammer.Cocked;",
         "no carrier runs on past its standing Sear"},
        {"models/revolver/nagant/nagant.qml", " Hammer {", " DrawnHammer {", "it needs carrier"},
        {"models/revolver/nagant/nagant.qml", "count: 7;", "count: 0;", "count must be above 0"},
        {"models/shotgun/izh27/izh27.qml", "chamber: 1;", "chamber: 2;", "its Chambers lack this chamber"},
        {box, more, "Toggle { soundToggle: \"\"; notches: [0, 90]; starts: \"2\" }", "it starts in a notch that it lacks"},
        {box, more, "Toggle { soundToggle: \"\"; notches: [0, 90, 90] }", "its notches must all rise, or all fall"},
        {box, more, "Toggle { slidesBy: \"1,0,0\"; notches: [0, 90] }", "its notches must lie from 0 to 1"},
        {box, more, "Piece { slidesTo: \"0,0,0\" }", "it leads nowhere"},
        {box, more,
         "PinHole { id: hole } PinHole { id: other } AnyHolePart { fittedAt: \"0,0,0\"; hole: hole; holes: [other]; Stretch {} }",
         "its own hole is none of its holes"},
        {box, more, "Step { brings: tray.Off }", "it stands in a TakeApart or PutTogether, and not here"},
        {box, "PutTogether {", "TakeApart {", "it needs a Step inside TakeApart, and one inside PutTogether"},
        {box, "TakeApart {", "TakeApart { Step { still: lid.On }", "it brings nothing about"},
        {box, "TakeApart {", "TakeApart { Step { name: \"open\"; brings: lid.Off } Step { name: \"open\"; brings: lid.On }",
         "lid can never be all that this step asks for"},
        {box, more, "Passage { id: passage; size: \"1,1,1\"; when: passage.passed }", "it asks for what depends on it"},
        {box, more, "CockingHandle { fittedAt: \"0,0,0\"; Stretch { to: \"1,0,0\" } }", "it needs carrier"},
        {box, more, "ArmaliteCarrier { fittedAt: \"0,0,0\"; handleHook: lid; stroke: Way { from: \"0,0,0\"; to: \"1,0,0\" } Stretch {} }",
         "it needs handle"},
        {box, more, "Carrier { fittedAt: \"0,0,0\"; stroke: way; Stretch {} } Way { id: way; from: \"0,0,0\"; to: \"1,0,0\" }",
         "it is in no part"},
        {box, more, "Sear { state: Hammer.Cocked; at: 3 }", "it stands in a Hammer, and not here"},
        {box, more, "Release { slidesBy: \"0,0,1\"; Notch { name: \"Safe\"; at: 0 } }", "it stands in a Toggle"},
        {box, more, "Catch { at: 0.3 }", "it stands in a Carrier"},
        {box, more, "Piece { Stretch { to: \"0,0,1\" } }", "it stands in a SlidingPart or OtherSeat"},
        {pistol, " Catch {", " Catch { at: 50 } Catch {", "stroke never leads to this x"},
        {box, more, "Carrier { fittedAt: \"0,0,0\"; stroke: Way { from: \"0,0,0\"; to: \"0,0,1\" } Stretch {} Catch { at: 0 } }",
         "stroke never leads to this x"},
        {box, "mass: 0.2", "mass: 0.2; latches: latch; Piece { id: latch; swings: [0, 360] }", "latch is no latch"},
        {box, more, "PinHole { id: hole } AnyHolePart { fittedAt: \"0,0,0\"; hole: hole; holes: [hole]; Stretch {} Stretch {} }",
         "it takes a single Stretch"},
        {box, "mass: 0.2", "mass: 0.2; sounds: \"coverr\"", "no sound is called coverr"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: [] }] }", "it has no thickness"},
        {box, more, "Block { corners: [0,0, 1,1]; width: 0 }", "it has no thickness"},
        {box, more, "Lathe { profile: [] }", "profile is empty"},
        {box, more, "Loft { widths: [1]; top: [0,1]; bottom: [0,0, 1,0] }", "top needs two points"},
        {box, more, "Loft { widths: [1]; top: [0,1, 9,1, 1,1]; bottom: [0,0, 1,0] }", "runs far beyond its ends"},
        {box, more, "Loft { widths: []; top: [0,1, 1,1]; bottom: [0,0, 1,0] }", "widths is empty"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,NaN, 0,1] }", "outline holds what is no number"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,1]; slots: [0,0, 1,1e39, 0.1] }", "slots holds what is no number"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,1, 0] }", "outline lacks a number"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,1]; holes: [[0,0, 1,0, 1]] }", "holes lacks a number"},
        {box, more, "Loft { widths: [1]; top: [0,1, 1,1]; bottom: [0,0, 1,0]; holes: [0,0, 1,0, 1,1, [1]] }",
         "holes lacks a number or brackets"},
        {box, more, "Piece { swings: [0,10, 20] }", "swings takes two angles"},
        {box, more, "Piece { slidesTo: \"1,0,0\"; slidesBy: \"1,0,0\" }", "slidesTo or slidesBy, not both"},
        {box, "mass: 0.2", "mass: -5", "mass must be above 0"},
        {box, more, "DrawnPart { fittedAt: \"0,0,0\"; drawnTo: \"1,0,0\"; time: 0 }", "time must be above 0"},
        {box, more, "SlidingPart { fittedAt: \"0,0,0\" }", "it needs a Stretch"},
        {box, more, "WayHint { of: box }", "it needs to know the way"},
        {box, more, "Extrusion { outline: [0,0, 1,0] }", "outline needs three points"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,1]; holes: [[0,0, 1,undefined, 1,1]] }", "holes holds what is no number"},
        {box, more, "Strip { path: [1,1] }", "path needs two points"},
        {box, more, "Strip { path: [0,0, 1,1]; material: \"steeel\" }", "no material is called steeel"},
        {box, more, "Milled { section: [0.1,0]; outline: [0,0, 1,0, 1,1] }", "section needs two points"},
        {box, more, "Milled { section: [0.1,0, 0.1,1]; outline: [0,0, 1,0, 1,1]; only: \"lefft\" }", "no side called lefft"},
        {box, more, "Milled { section: [0.1,0, 0.1,1]; outline: [0,0, 1,0, 1,1]; only: \"right\"; port: [-1,-1, 2] }",
         "nothing of it can be seen"},
        {box, more, "Milled { section: [0.1,0, 0.1,0.6, 0.1,0.4, 0,1]; outline: [0,0, 1,0, 1,1] }", "section must run upward"},
        {box, more, "Node { Piece { slidesBy: '0,0,0.1' } }", "must stand in its part itself"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: 0.1, sotf: 0.02 }] }", "fields have no sotf"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: [0.1, 0.2], outline: [0,0, 0.5,0, 1,0] }] }",
         "outline of a field encloses nothing"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: 0.1, outline: [0,0, 0.5,0, 1] }] }",
         "outline of a field lacks a number"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: 0.1, out: \"x\" }] }", "out of a field holds what is no number"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: 0.1, edge: -1 }] }", "edge of a field is below 0"},
        {box, more, "Moulded { outline: [0,0, 1,0, 1,1]; fields: [{ y: 0.1, only: \"Left\" }] }", "no side called Left"},
        {box, more, "Loft { widths: [1]; top: [0,1, 0,1]; bottom: [0,0, 1,0] }", "top ends where it begins"},
        {box, more, "Loft { widths: [1]; top: [0,1, 1,1]; bottom: [0,0, 1,0]; oval: [-0.5] }", "oval must be from 0 to 1"},
        {box, more, "Loft { widths: [32]; top: [0,40, 210,40]; bottom: [0,0, 210,0] }", "top is too large"},
        {box, more, "Extrusion { outline: [0,0, 1,0, 1,1]; holes: [0,0, 0.5,0, 1,0] }", "holes encloses nothing"},
        {box, more, "Block { corners: [0,0, 1,1]; width: -0.1 }", "width is below 0"},
        {box, more, "Block { corners: [0,0, 1,1]; count: 1000000 }", "count is too large"},
        {box, more, "Rod { from: 0; to: 1; radius: 0 }", "nothing of it can be seen"},
        {box, more, "Rod { from: 0; to: 1; radius: -0.1 }", "radius is below 0"},
        {box, more, "Block { corners: [1,1] }", "corners lacks a number"},
        {"models/revolver/nagant/nagant.qml", "bore: Component { Node {", "bore: Component { Node { Lathe {}", "profile is empty"},
        {"models/revolver/nagant/nagant.qml", "bore: Component { Node {", "bore: Component { Node { angles: misspelt;",
         "misspelt is not defined"},
        {"models/revolver/nagant/nagant.qml", "Component { Round {", "Component { Round { Driven { by: nix.Off }", "no part called nix"},
        {"models/ar/ak/ak.qml", "id: magazine", "seatRadius: 0; id: magazine", "seatRadius must be above 0"},
        {"models/ar/ak/ak.qml", "id: magazine", "fittedTo: cover; id: magazine", "must stand after it"},
        {"models/mg/pkm/pkm.qml", "id: waitingRound;", "id: waitingRound; round: Component { Node {} }", "it is no Round"},
        {"models/shotgun/rem870/rem870.qml", "capacity: 4; firingWith: 4", "", "capacity must be above 0"},
        {"models/rifle/avs36/avs36.qml", "capacity: 15;", "capacity: 15; firingWith: 3;", "its Magazine says with how many"},
        {box, more, "RoundStack { count: 3 }", "read-only"}, // the part sets it itself
        {box, more, "Toggle { notches: [0, 90]; notch: 1 }", "read-only"},
        {box, "mass: 0.2", "mass: 0.2; position: \"0.4,0,0.6\"", "read-only"}, // its seat says where it is, its stretches how it moves
        {box, "mass: 0.2", "mass: 0.2; swings: [0, 90]", "read-only"},
        {box, "mass: 0.2", "mass: 0.2; fingerWay: \"0.5,0,1\"", "read-only"}, // a Stretch takes it
        {"models/mg/rpd/rpd.qml", "end: belt", "end: belt; stack: RoundStack { capacity: 9; pitch: 0.1 }", "its stack must be a LinkBelt"},
        {"models/mg/rpd/rpd.qml", "end: belt", "end: belt; fallsOutWhen: true", "it needs an outlet"},
        {"models/mg/rpd/rpd.qml", "end: belt", "end: belt; feedWay: Way { from: '0,0,0'; to: '1,0,0' }", "its feedWay must lead on"},
        {"models/mg/rpd/rpd.qml", "capacity: 100;", "capacity: 100; shown: -1;", "shown is below 0"},
        {pistol, more, "RoundStack { capacity: 3; pitch: 0.1 }", "it stands in no part"},
        {box, "id: tray", "ShellLifter { led: [0,0, 1,1] } id: tray", "it needs feed"},
    };
    for (const auto &[name, from, to, told] : slips) {
        SCOPED_TRACE(to.toStdString());
        QFile file(projectFile(name));
        ASSERT_TRUE(file.open(QIODevice::ReadOnly));
        QString text = file.readAll();
        const qsizetype at = text.indexOf(from), known = reported().size();
        ASSERT_GE(at, 0);
        scene = Scene::open(projectFile(name), text.replace(at, from.size(), from == more ? to + ' ' + more : to).toUtf8());
        for (int i = 0; scene && i < 50; ++i) scene->frame();
        const QStringList faults = reported().mid(known).filter(told);
        ASSERT_FALSE(faults.isEmpty()) << reported().mid(known);
        EXPECT_TRUE(faults[0].contains(QRegularExpression("(qml|js):[0-9]+:"))) << faults;
    }
}

// The shoulder of a field that is raised by a hard step has no width.
TEST(Moulded, MayHaveHardSteps)
{
    const auto scene = Scene::open("hard.qml", "import Armourer\nMoulded { outline: [0,0, 1,0, 1,1, 0,1]; fields: [{ y: 0.1 }, "
                                               "{ outline: [0,0, 0.5,0, 0.5,1, 0,1], y: 0.2, soft: 0 }] }");
    ASSERT_TRUE(scene);
    for (const Shape::Vertex &corner : scene->find<Shape>()->mesh(false)) ASSERT_FALSE(std::isnan(corner.position.y()));
}

TEST(FlutedCylinder, KeepsItsLengthHoweverShortItsFlutesAre)
{
    for (const char *fluteEnd : {"0.05", "0.39"}) {
        const auto scene =
            Scene::open("short.qml", QByteArray("import Armourer\nFlutedCylinder { from: 0; to: 0.4; radius: 0.2; fluteEnd: ") + fluteEnd +
                                         "; depth: 0.04 }");
        ASSERT_TRUE(scene);
        for (const Shape::Vertex &corner : scene->find<Shape>()->mesh(false)) EXPECT_NEAR(corner.position.x(), 0.2, 0.2001);
    }
}
