using Game.Battle.Repeat;
using Game.Shell;
using Game.Stories;
using QvMetaTable.Defines;

namespace Game.Lobby;

/// <content>The way on for a player who comes back from a battle.</content>
public sealed partial class LobbyScene
{
    private static readonly NextActionInLobby[] WithPopups =
        [NextActionInLobby.None, NextActionInLobby.ToContent, NextActionInLobby.NextStage, NextActionInLobby.SameStage, NextActionInLobby.ToLobby];

    private static bool IsInLesson => GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);

    /// <param name="param">What the player wants next, and for some of it the stage.</param>
    private async Task GoOn(int[] param)
    {
        // The lesson of a stage leads through the door that it has opened.
        await DataManager.ContentUnlock.CatchUp();
        if (_isLeft) return;

        var action = param.Length > 0 ? (NextActionInLobby)param[0] : NextActionInLobby.None;
        var mode = DataManager.GameMode.GameMode;

        // The battle's mode ends with it. Whoever goes back to its pages finds it there.
        if (action != NextActionInLobby.None) DataManager.GameMode.ResetCampaignMode();

        // A battle has its price, however it ended, and not always in what its mode usually takes.
        if (action != NextActionInLobby.None) DataManager.Ap.RefreshData();
        switch (action)
        {
            case NextActionInLobby.None:
                DataManager.Guild.IsCheckGuildKickOut();
                DataManager.GameMode.SetGameMode(GameMode.Campaign);
                OnSelectCampaign(true);
                if (!StartLesson()) PlayStoryThen(OpenNotice);
                break;
            case NextActionInLobby.ToTarvern:
                OnSelectTerritory(false, null);
                _ = Territory.OnSelectTavern();
                break;
            case NextActionInLobby.ToHeros:
                OnSelectCampaign(false);
                OnSelectHeroes();
                break;
            case NextActionInLobby.ToBag:
                OnSelectCampaign(false);
                OnSelectInventory();
                break;
            case NextActionInLobby.ToQuickSale:
                OnSelectCampaign(false);
                break;
            case > NextActionInLobby.None and <= NextActionInLobby.ToLobby:
                await BranchGameMode(mode, action, param.Length > 1 ? param[1] : 0);
                break;
        }
    }

    /// <summary>Back to the place from which the battle was begun, and on from there.</summary>
    /// <param name="stageId">0 when the battle named none: then the mode's own page opens.</param>
    private async Task BranchGameMode(GameMode mode, NextActionInLobby action, int stageId)
    {
        bool isCheck = action == NextActionInLobby.ToLobby;
        bool isBack = action is NextActionInLobby.ToContent or NextActionInLobby.NextStage;
        switch (mode)
        {
            case GameMode.Campaign:
                OnSelectCampaign(isCheck);
                bool isTaught = StartLesson();

                // After the last stage of all no run can begin. The road says why, as it does to whoever wants to go on.
                if (action == NextActionInLobby.RepeatBattleMode && DataManager.Campaign.IsClearedMaxChapterStage) _ = OnBranchCampaignNextStage();
                if (isTaught) break;
                if (action == NextActionInLobby.RepeatBattleMode && GameService.Instance.RepeatBattleService is { IsRepeatRunning: true } repeat)
                {
                    if (!repeat.KeepPlay || !Campaign.StartCampaginRepeatMode()) repeat.Stop(RepeatStop.StageGone);
                    break;
                }

                PlayStoryThen(() => OpenPopupsOnBranchGameMode(action));
                if (action == NextActionInLobby.NextStage) _ = OnBranchCampaignNextStage();
                break;
            case GameMode.GuildRaid or GameMode.GuildWar or GameMode.GuildDuel:
                OnSelectTerritory(isCheck, null);
                OpenPopupsOnBranchGameMode(action);
                if (isBack) await Territory.GoBackTo(mode);
                break;
            case not (GameMode.Undefined or GameMode.Prologue):
                OnSelectOutside(isCheck);
                OpenPopupsOnBranchGameMode(action);
                await Outside.GoBackTo(mode, action, stageId);
                break;
        }
    }

    /// <summary>The opening of a chapter comes before everything else that wants to be seen.</summary>
    private static void PlayStoryThen(Action done) =>
        GameService.Instance.StoryManager.CheckAndPlayChapterStartStory(DataManager.Campaign.CurrentChapter, DataManager.Campaign.CampaignData?.Stage ?? 0, done);

    private void OpenPopupsOnBranchGameMode(NextActionInLobby action)
    {
        if (!IsInLesson && WithPopups.Contains(action)) OpenPopupsOnPurpose(action is not (NextActionInLobby.NextStage or NextActionInLobby.SameStage));
    }

    private async Task OnBranchCampaignNextStage()
    {
        while (!IsSceneGone && (IsInLesson || IsShowingReviewPopup || IsShowingTriggerPopup)) await QvEngine.Routines.Wait.Frames(1);
        if (!IsSceneGone) await Campaign.OnChallengeAsync();
    }
}
