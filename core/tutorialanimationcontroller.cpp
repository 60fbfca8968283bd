#include "tutorialanimationcontroller.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/prefscontroller.h"
#include "gamecontroller.h"
#include "guicontroller.h"

SCENE_TYPE(Hint)

void TutorialAnimationController::onStart()
{
    game = scene->find<GameController>();
    frame = game->rootDetail;
    for (const auto &steps : {detachHints, attachHints})
        for (const auto &parts : steps)
            for (DetailController *part : parts)
                if (!m_hints.contains(part)) {
                    auto *hint = new Hint;
                    hint->setParent(scene->root);
                    hint->scene = scene;
                    hint->of = part;
                    scene->nodes.append(hint);
                    m_hints[part] = hint;
                    actors[part->objectName()] = hint;
                }
    SetRendersActivity(false);
}

void TutorialAnimationController::SetRendersActivity(bool shown)
{
    for (Hint *hint : m_hints)
        hint->visible = shown;
}

void TutorialAnimationController::StopAnimation()
{
    SetRendersActivity(false);
    Stop();
}

void TutorialAnimationController::setDetachingStepAnimation(int step)
{
    StopAnimation();
    game->guiCtrl->setTutorString(i18nController::GetWeaponTutors(PrefsController::currentWeapon, GameController::tutorial_detach, step));
    show(clips + "_dis", detachHints, step);
}

void TutorialAnimationController::setAttachingStepAnimation(int step)
{
    StopAnimation();
    game->guiCtrl->setTutorString(i18nController::GetWeaponTutors(PrefsController::currentWeapon, GameController::tutorial_attach, step));
    show(clips + "_ass", attachHints, step);
}

void TutorialAnimationController::show(const QString &clip, const std::vector<QList<DetailController *>> &hints, int step)
{
    if (step >= int(hints.size()))
        return;
    Queue(clip + QString::number(step + 1));
    for (DetailController *part : hints[size_t(step)]) {
        m_hints[part]->setWorldPose(part->worldPose());
        m_hints[part]->visible = true;
    }
}
