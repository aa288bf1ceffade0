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
                Open<IngameAdventResultPopup>(PopupId.IngameAdventResult, popup => popup.SetData(boss, answer.ClearAcquires, DamageOf(battle, boss)));
                return ShowScore(answer);
            case BattleResult.GuildRaid(var boss, var before, var bonus):
                Open<IngameRaidResultPopup>(PopupId.IngameRaidResult, popup => popup.SetData(before, bonus, boss, DamageOf(battle, boss)));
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

    /// <summary>What was won, then what the player has learned by it, a new level if that was enough for one, and whoever has joined.</summary>
    private static async Task ShowStage(BattleResult.Stage stage, IngameStageManager battle)
    {
        var floor = stage as BattleResult.Floor;
        if (await Game.PopupManager.OpenPopupAsync(PopupId.IngameResult, isDimmedCloseable: false) is not IngameResultPopup popup) return;
        popup.OnInitialize();
        popup.SetClearView(Game.DataManager.GameMode.GameMode, stage.Rewards.ClearAcquires, stage.StageId, stage.NextStageId);
        if (floor is not null) popup.SetClearStars(floor.Stars[0], floor.Stars[1], floor.Stars[2]);
        popup.SetWinSpine(battle.CardHeroes, floor?.Stars.Count(static isWon => isWon) ?? BestWin);
        var counted = new TaskCompletionSource();
        popup.SetUserExp(stage.LevelBefore, IngameResultPopup.GetUserLevelAndFillAmount(Game.DataManager.User.User!), () => counted.TrySetResult());
        await counted.Task;

        // A troop that repeats a stage alone neither celebrates nor reads its score. On the road it has a moment for a new level.
        if (Game.RepeatBattleService.IsRepeatRunning && Game.DataManager.GameMode.GameMode != GameMode.Campaign) return;
        await Celebrate(stage.Rewards.ClearAcquires);
        if (floor is not null && popup != null && popup.IsOpened)
            Game.PopupManager.OpenPopup(PopupId.ChallengetowerScoreboard, board => ((TowerScoreboardPopup)board).SetTowerDatas(floor.Score));
    }

    /// <summary>A win over a parade's leader has a score, which is read first.</summary>
    private static async Task ShowScore(AdventRaidResultResponse answer)
    {
        var result = Game.PopupManager.GetTopPopup();
        if (answer.IsClear && result != null)
        {
            await Wait.Seconds(SecondsToScore);
            if (result == null || !result.IsOpened) return;
            Game.PopupManager.OpenPopup(PopupId.AdventScoreboard, popup => ((AdventScoreboardPopup)popup).SetDatas(
                answer.TotalPoint, answer.RankPoint, answer.DifficultyPoint, answer.TurnPoint, answer.ComboPoint, answer.RestorePoint, answer.AttackCountPoint));
            while (Game.PopupManager.GetTopPopup() is AdventScoreboardPopup score && score != null) await Wait.Frames(1);
        }

        await Celebrate(answer.ClearAcquires);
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

    /// <summary>What blocks and skills have taken from him, over all his lives.</summary>
    private static long DamageOf(IngameStageManager battle, UnitBase boss) =>
        battle.BattleLog.Get(ExtractType.Total, boss.UId, LogValue.TakeNrmDeltaHp) + battle.BattleLog.Get(ExtractType.Total, boss.UId, LogValue.TakeSkillDeltaHp);

    private static void Open<T>(PopupId id, Action<T> fill) where T : Popup => Game.PopupManager.OpenPopup(id, popup => fill((T)popup), isDimmedCloseable: false);
}
