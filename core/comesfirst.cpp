#include "comesfirst.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/partnames.h"
#include "catalogue/textlines.h"
#include "gamecontroller.h"
#include "guicontroller.h"
#include <QFileInfo>

DetailController *atFault(const When::Term &term, bool wanted, bool byValue)
{
    if (term.holds() == wanted) return nullptr;
    if (term.kind == When::Term::Value) return byValue ? qobject_cast<DetailController *>(term.owner) : nullptr;
    if (term.kind == When::Term::State) return term.part;
    for (const When::Term &each : term.of)
        if (DetailController *part = atFault(each, wanted != (term.kind == When::Term::Not), byValue)) return part;
    return nullptr;
}

void tellWhatComesFirst(const GameController &game, const When &need, bool wanted)
{
    if (game.isTutorial() || need() == wanted) return; // that shows it
    for (const When::Term &term : need.all()) {
        const DetailController *part = atFault(term, wanted, true);
        if (!part) continue;
        const QStringList names = partNames(QFileInfo(part->scene->file).baseName(), part->objectName());
        const QString name = i18nController::current_lang == i18nController::russian ? names.last() : names.first();
        const QString text = i18nController::i18nStrArray[Texts::ComesFirst] + '\n' + (part == game.rootDetail ? i18nController::i18nStrArray[Texts::TurnOver] : name);
        game.say("  " + QString(text).replace('\n', ' '));
        return game.guiCtrl->explain(text);
    }
}
