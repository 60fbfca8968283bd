/*
 * Tests the screen that downloads and shows a diagram, against a small web server that plays back
 * prepared HTTP answers. A test gives the server its answers, points Publisher::diagrams at it,
 * opens the screen and then watches its items and message. Server and screen share one thread, so
 * an answer is sent only while the test lets events run.
 */
#include "catalogue/catalogue.h"
#include "shell/publisher.h"
#include "shell/diagramcontroller.h"
#include "user.h"
#include <QBuffer>
#include <QTcpServer>
#include <QTcpSocket>

// A small web server. It gives its answers one after the other, and repeats the last one.
class Server : public QTcpServer {
public:
    explicit Server(QList<QByteArray> answers) : m_answers(std::move(answers))
    {
        // Without a port number the system picks a free one, which address() then names.
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, this, [this] {
            QTcpSocket *socket = nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, this, [this, socket] {
                // The request line "GET /x HTTP/1.1", split at its spaces, has the path at index
                // 1. One readyRead counts as one request.
                asked += socket->readAll().split(' ').value(1);
                // With the answers A and B, the first request gets A, the second and all later
                // ones get B.
                const QByteArray answer = isSlow ? m_answers.first() : m_answers[std::min(asked.size(), m_answers.size()) - 1];
                if (answer.isEmpty()) return; // an empty answer: the client waits in vain
                socket->write(answer);
                if (!isSlow) socket->disconnectFromHost();
                last = socket;
            });
        });
    }
    QString address() const { return QString("http://127.0.0.1:%1/").arg(serverPort()); }

    QList<QByteArray> asked;
    bool isSlow = false; // keeps the connection open, so that the test can send the rest later
    // Set only once an answer was written, so a test can wait for it before sending more.
    QTcpSocket *last = nullptr;

private:
    const QList<QByteArray> m_answers;
};

static QByteArray picture(int width, int height)
{
    QImage image(width, height, QImage::Format_RGB32);
    image.fill(Qt::white);
    QByteArray data;
    QBuffer buffer(&data);
    image.save(&buffer, "PNG");
    return data;
}

// The length is that of the whole content. Tests cut or hold back bytes afterwards, to get a
// download that breaks off or pauses.
static QByteArray answer(const QByteArray &content, const char *status = "200 OK")
{
    return QByteArray("HTTP/1.1 ") + status + "\r\nContent-Length: " + QByteArray::number(content.size()) +
           "\r\nConnection: close\r\n\r\n" + content;
}

class Diagram : public User {
protected:
    void open(const Server &server)
    {
        Publisher::diagrams = server.address();
        OpenScreen::instance().open("Diagram");
    }
    // Runs after a failed ASSERT too, so the next test starts with the usual address, patience and
    // screen.
    ~Diagram() override
    {
        Publisher::diagrams = m_before;
        DiagramController::patience = 7000;
        OpenScreen::instance().open("MainMenu");
    }
    static bool shows(const char *name)
    {
        return comes([name] { return find(name); });
    }
    const QString m_before = Publisher::diagrams;
};

TEST_F(Diagram, ShowsThePictureAndZoomsWithinItsLimits)
{
    Server server({answer(picture(2160, 1080))});
    open(server);
    ASSERT_TRUE(comes([] { return find("diagram") && find("diagram")->width() > 0; }));
    EXPECT_EQ(server.asked.value(0), "/" + Translation::modelLine(Catalogue::current().name, Translation::DiagramPicture).toUtf8());
    const QQuickItem *drawing = find("diagram");
    // The width before any zooming; both limits below are multiples of it.
    const double fitted = drawing->width();
    EXPECT_EQ(read("message"), "");

    for (int i = 0; i < 9; ++i) turnWheel(window->contentItem(), 1); // smaller
    EXPECT_NEAR(drawing->width() / fitted, 0.75, 0.01);
    for (int i = 0; i < 20; ++i) {
        turnWheel(window->contentItem(), -1);
        EXPECT_NEAR(drawing->mapToScene({drawing->width() / 2, 0}).x(), window->width() / 2, 2) << "its middle stays there";
    }
    EXPECT_NEAR(drawing->width() / fitted, 2, 0.01);

    tap("close");
    EXPECT_TRUE(shows("fire"));
}

TEST_F(Diagram, ZoomsWhereItWasDraggedThoughItStillGlides)
{
    const Server server({answer(picture(2160, 1080))});
    open(server);
    ASSERT_TRUE(comes([] { return find("diagram") && find("diagram")->width() > 0; }));
    for (int i = 0; i < 2; ++i) turnWheel(window->contentItem(), -1);
    QTest::mousePress(window, Qt::LeftButton, {}, {700, 300});
    // Short steps with short pauses give the picture a speed, so that it still glides when the
    // button is released.
    for (int x = 680; x > 400; x -= 20) {
        QTest::mouseMove(window, {x, 300});
        QTest::qWait(5);
    }
    QTest::mouseRelease(window, Qt::LeftButton, {}, {400, 300});
    const int before = middle(find("diagram")).x();
    EXPECT_LT(before, window->width() / 2 - 100);
    turnWheel(window->contentItem(), -1);
    // Growing about the middle of the window pushes the picture further out: if its middle is 200
    // pixels to the left, a tenth more size makes that 220. A jump back towards the old place
    // would show as a larger x.
    EXPECT_LE(middle(find("diagram")).x(), before);
}

TEST_F(Diagram, SaysThatItFailedAndTriesAgain)
{
    const QByteArray good = answer(picture(300, 300));
    // An error status, a body that is no picture, a picture of 300 x 200 (300 x 300 is accepted),
    // and one that lacks its last 20 bytes.
    const QByteArray faults[] = {answer("gone", "404 Not Found"), answer("<html>no picture</html>"), answer(picture(300, 200)),
                                 good.first(good.size() - 20)};
    for (const QByteArray &fault : faults) {
        Server server({fault, good});
        open(server);
        ASSERT_TRUE(shows("reload")) << fault.constData();
        EXPECT_EQ(read("message"), Translation::text(Texts::DiagramError));
        tap("reload");
        EXPECT_TRUE(comes([] { return find("diagram")->width() > 0 && !find("reload"); })) << fault.constData();
        // Leaves the screen before this round's server is destroyed.
        OpenScreen::instance().open("MainMenu");
    }
}

TEST_F(Diagram, StartsASilentDownloadAnewButNotASlowOne)
{
    DiagramController::patience = 300;
    const QByteArray good = answer(picture(300, 300));
    // Two requests get no answer. After 300 ms of silence each the download starts again, and the
    // third request gets the picture.
    Server silent({"", "", good});
    open(silent);
    EXPECT_TRUE(comes([] { return find("diagram") && find("diagram")->width() > 0; }));
    EXPECT_GE(silent.asked.size(), 3);
    OpenScreen::instance().open("MainMenu");

    // The whole download takes longer than the longest silence, but no single pause does.
    DiagramController::patience = 3000;
    const QByteArray whole = answer(QByteArray(1600, 'x'));
    // Cuts off the whole body, so only the header is sent at first and promises 1600 bytes.
    Server slow({whole.chopped(1600)});
    slow.isSlow = true;
    open(slow);
    ASSERT_TRUE(comes([&] { return slow.last; }));
    // Three pauses of 1.2 s make 3.6 s, more than the patience of 3 s. The sums are 200, 600 and
    // 800 of 1600 bytes: 12.5, 37.5 and 50 percent.
    for (const auto &[bytes, shown] : {std::pair(200, "12%"), {400, "38%"}, {200, "50%"}}) { // halves are rounded to the even number
        QTest::qWait(1200);
        slow.last->write(QByteArray(bytes, 'x'));
        EXPECT_TRUE(comes([shown = shown] { return read("message").endsWith(shown); })) << qPrintable(read("message"));
    }
    EXPECT_EQ(slow.asked.size(), 1);
    // Completes the 1600 bytes, but they are no picture, so the screen must offer to reload.
    slow.last->write(QByteArray(800, 'x'));
    EXPECT_TRUE(shows("reload"));
}
