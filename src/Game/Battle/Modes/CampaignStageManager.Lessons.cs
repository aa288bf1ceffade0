using System.Collections;
using Game.Battle.Flow;
using Game.Stories;
using QvEngine.Routines;

namespace Game.Battle.Modes;

/// <content>The lesson that belongs to a stage.</content>
public sealed partial class CampaignStageManager
{
    private const float LessonDelay = 0.4f;

    /// <summary>Begins the first turn. With a lesson the board belongs to it until it is over; a battle that nobody sees has none.</summary>
    private IEnumerator GiveLesson(int stageId)
    {
        var lessons = Game.TutorialManager;
        var type = IngameScene == null ? TutorialType.None : lessons.Invokable(TutorialType.Prologue, stageId).IsInvokable ? TutorialType.Prologue : TutorialType.InGame;
        var (isInvokable, id) = lessons.Invokable(type, stageId);
        if (!isInvokable)
        {
            yield return StartTurn();
            yield break;
        }

        SetPuzzleTouchMask(TouchMask.Tutorial, enable: false);
        yield return Wait.Seconds(LessonDelay);
        if (Ended) yield break;
        lessons.Play(id, type);
        yield return StartTurn();
        yield return Wait.Until(() => !lessons.IsPlaying(type));
        if (!Ended) SetPuzzleTouchMask(TouchMask.Tutorial, enable: true);
    }
}
