using Game.Battle.Flow;
using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Hero;
using QvApiModels.League;
using QvEngine.Routines;

namespace Game.Battle.Results;

/// <summary>What follows a match of the league, one thing after the other: the stars, a new league or the championship, their rewards, and the lobby.</summary>
internal static class IngameLeagueWarResultContent
{
    private static GameService Game => GameService.Instance;

    public static async Task Show(IngameScene scene, BattleResult.League result, IReadOnlyList<HeroInventoryUnitWithCostume> heroes)
    {
        var answer = result.Answer;
        await UntilRead(PopupId.IngameLeagueResult, (popup, done) => ((IngameLeagueResultPopup)popup).UpdateView(result.IsWon, heroes, done));
        if (result.IsWon)
        {
            bool isMaster = answer.LeagueType == LeagueType.MASTER;
            if (isMaster ? answer.IsChampion : answer.HasPromotion)
                await UntilRead(PopupId.IngameLeaguePromote, (popup, done) => ((IngameLeaguePromotePopup)popup).UpdateView(answer.LeagueType, heroes, done));
            List<Reward?> rewards = isMaster ? [answer.WinnerReward, answer.IsChampion ? answer.ChampionReward : null] : [answer.HasPromotion ? answer.PromotionReward : null];

            // They are the player's before the first is shown: whoever closes the program now loses nothing.
            foreach (var reward in rewards.OfType<Reward>())
            {
                Game.DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, reward.Consumes);
                Game.DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, reward.Acquires);
            }

            foreach (var reward in rewards) await ShowRewards(reward);
        }

        if (scene != null) scene.ToLobbyContent();
    }

    private static async Task ShowRewards(Reward? reward)
    {
        if (reward?.Acquires is not { Count: > 0 } acquires) return;
        var seen = new TaskCompletionSource();
        Game.PopupManager.OpenRewardPopup(UIUtils.GetRewardList(acquires), () => seen.TrySetResult());
        await seen.Task;
    }

    /// <summary>The popup stays behind what comes next, so that nobody sees the old board again, and goes with the battle.</summary>
    private static async Task UntilRead(PopupId id, Action<Popup, Action> fill)
    {
        var popup = await Game.PopupManager.OpenPopupAsync(id, isDimmedCloseable: false);
        if (popup == null) return;
        bool isRead = false;
        fill(popup, () => isRead = true);
        while (popup != null && popup.IsOpened && !isRead) await Wait.Frames(1);
    }
}
