using Game.Shell;
using Game.Stories;

namespace Game.Lobby;

/// <content>The lesson that a stage brings when it has been won.</content>
public sealed partial class LobbyScene
{
    /// <summary>
    /// Begins the lesson of the last stage, if it is still to be given. What else wants to be seen comes after it. As long as nobody knows what
    /// the stage has opened, the lesson waits for another visit.
    /// </summary>
    private static bool StartLesson()
    {
        var lessons = GameService.Instance.TutorialManager;
        bool isRepeating = GameService.Instance.RepeatBattleService.IsRepeatRunning;
        int id = lessons.ChooseForTown(DataManager.Campaign.ClearedStage?.StageId ?? 0, isRepeating, !DataManager.ContentUnlock.IsOutdated);
        if (id != 0) lessons.Play(id, TutorialType.OutGame);
        return IsInLesson;
    }
}
