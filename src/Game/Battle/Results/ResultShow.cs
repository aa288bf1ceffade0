using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <summary>Shows how a battle has ended, each kind in its popup, which leads the player on.</summary>
internal static class ResultShow
{
    private const int BestWin = 3;
    private const float SecondsToScore = 2;

    private static GameService Game => GameService.Instance;

    /// <summary>A troop that repeats a stage alone neither celebrates nor reads its score. On the road it has a moment for a new level.</summary>
    private static bool IsBrief => Game.RepeatBattleService.IsRepeatRunning && Game.DataManager.GameMode.GameMode != GameMode.Campaign;

    /// <summary>The battle is over and its scene still open.</summary>
    public static Task Open(IngameScene scene, BattleResult result)
    {
        var battle = scene.StageManager!;
        var heroes = battle.CardHeroes;
        switch (result)
        {
            case BattleResult.Stage stage:
                return ShowStage(stage, battle);
            case BattleResult.League league:
                return IngameLeagueWarResultContent.Show(scene, league, heroes);
            case BattleResult.AdventRaid(var boss, var answer):
                Open<IngameAdventResultPopup>(PopupId.IngameAdventResult, popup => popup.SetData(boss, answer.ClearAcquires, battle.BattleLog.GetLostHp(boss.UId)));
                return ShowScore(answer, Game.PopupManager.GetTopPopup() as IngameAdventResultPopup);
            case BattleResult.GuildRaid(var boss, var before, var bonus):
                Open<IngameRaidResultPopup>(PopupId.IngameRaidResult, popup => popup.SetData(before, bonus, boss, battle.BattleLog.GetLostHp(boss.UId)));
                break;
            case BattleResult.GuildWar(var answer):
                Open<IngameGuildWarResultPopup>(PopupId.IngameGuildWarResult, popup => popup.UpdateView(answer, heroes));
                break;
            case BattleResult.GuildDuel(var isWon):
                Open<IngameGuildDuelResultPopup>(PopupId.IngameGuildDuelResult, popup => popup.SetLog(
                    isWon, battle.TeamManager.GetUnits(TeamType.Field), battle.TeamManager.GetUnits(TeamType.Card), battle.BattleLog));
                break;
            case BattleResult.TopHonor(var type, var isWon, var point):
                Open<IngameTopHonorResultPopup>(PopupId.IngameTopHonorResult, popup => popup.UpdateView(type, isWon, point, heroes));
                break;
        }

        return Task.CompletedTask;
    }

    /// <summary>Takes one of the ways back to the lobby. The popup goes with its battle. In the gallery there is none.</summary>
    public static void Leave(Popup result, Action<IngameScene> way)
    {
        if (Game.SceneController.GetCurScene() is IngameScene scene && scene != null) way(scene);
        else result.Close();
    }

    /// <summary>
    /// What was won, in the tower the score, then what the player has learned by it, a new level if that was enough for one, and whoever has joined.
    /// </summary>
    private static async Task ShowStage(BattleResult.Stage stage, IngameStageManager battle)
    {
        var floor = stage as BattleResult.Floor;
        if (await Game.PopupManager.OpenPopupAsync(PopupId.IngameResult, isDimmedCloseable: false) is not IngameResultPopup popup) return;
        popup.OnInitialize();
        popup.SetClearView(Game.DataManager.GameMode.GameMode, stage.Rewards.ClearAcquires, stage.StageId, stage.NextStageId);
        if (floor is not null)
        {
            popup.SetClearStars(floor.Stars[0], floor.Stars[1], floor.Stars[2]);
            popup.SetStarGoals(stage.StageId);
        }

        popup.SetWinSpine(battle.CardHeroes, floor?.Stars.Count(static isWon => isWon) ?? BestWin);
        var counted = new TaskCompletionSource();
        popup.HasMoreToShow = floor is not null && !IsBrief;
        popup.SetUserExp(stage.LevelBefore, IngameResultPopup.GetUserLevelAndFillAmount(Game.DataManager.User.User!), () => counted.TrySetResult());
        if (popup.HasMoreToShow)
        {
            try
            {
                await Read<TowerScoreboardPopup>(popup, PopupId.ChallengetowerScoreboard, board => board.SetTowerDatas(floor!.Score));
            }
            finally
            {
                popup.HasMoreToShow = false;
            }
        }

        await counted.Task;

        // The run may have ended with this battle.
        if (!IsBrief) await Celebrate(stage.Rewards.ClearAcquires);
    }

    /// <summary>A win over a parade's leader has a score, which is read first. Only then does the result let the player go.</summary>
    private static async Task ShowScore(AdventRaidResultResponse answer, IngameAdventResultPopup? result)
    {
        if (result == null) return;
        try
        {
            if (answer.IsClear)
            {
                await Read<AdventScoreboardPopup>(result, PopupId.AdventScoreboard, board => board.SetDatas(
                    answer.TotalPoint, answer.RankPoint, answer.DifficultyPoint, answer.TurnPoint, answer.ComboPoint, answer.RestorePoint, answer.AttackCountPoint));
            }
            else
            {
                result.SetCloseButton();
            }

            await Celebrate(answer.ClearAcquires);
        }
        finally
        {
            if (result != null) result.SetCloseButton();
        }
    }

    /// <summary>Opens a score above a result that has been seen for a moment, and waits until it is put away.</summary>
    private static async Task Read<T>(Popup result, PopupId id, Action<T> fill) where T : Popup
    {
        await Wait.Seconds(SecondsToScore);
        if (result == null || !result.IsOpened) return;
        Game.PopupManager.OpenPopup(id, board => fill((T)board));
        while (result != null && Game.PopupManager.IsOpenPopup(id)) await Wait.Frames(1);
    }

    /// <summary>A new level of the player, and new heroes. Both wait until the numbers have been seen.</summary>
    private static async Task Celebrate(List<RewardItem>? rewards)
    {
        var popup = Game.PopupManager.GetTopPopup();
        if (popup == null) return;
        // It outlives a result that is closed at once: a level that is never celebrated would hold back all later rewards.
        var levels = Game.UserLevelupNotify;
        _ = levels.StartRoutine(levels.CO_ShowUserLevelup());
        while (popup != null && !levels.IsViewClose()) await Wait.Frames(1);
        if (popup != null) await Game.PopupManager.OpenRewardDirectedPopup(UIUtils.GetRewardList(rewards));
    }

    private static void Open<T>(PopupId id, Action<T> fill) where T : Popup => Game.PopupManager.OpenPopup(id, popup => fill((T)popup), isDimmedCloseable: false);
}
