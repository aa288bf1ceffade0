using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.ChallengeTower;

namespace Game.Features.Tower;

/// <content>What a season brings besides its floors: presents when somebody has reached the top, and for the place that one had in the last one.</content>
public sealed partial class ChallengeTowerContent
{
    private bool _isReceiving;

    /// <summary>One after the other: what the player gets is shown in that order, and a lost answer does not keep the other back.</summary>
    private async Task ReceiveRewards()
    {
        if (_isReceiving) return;
        _isReceiving = true;
        try
        {
            var tower = DataManager.ChallengeTower;
            if (tower.CanConquerReward() && await NetworkHandler.ChallengeTower.ReceiveConquerRewardAsync(null) is { } conquest && !IsGone)
                await ShowConquerReward(conquest);
            if (!IsGone && tower.CanSeasonReward()) await NetworkHandler.ChallengeTower.ReceiveSeasonRankRewardAsync(OnResReceiveSeasonRankReward);
        }
        finally
        {
            _isReceiving = false;
        }
    }

    private static Task ShowConquerReward(ConquerRewardResponse answer)
    {
        var tower = DataManager.ChallengeTower;
        var isRead = new TaskCompletionSource();
        PopupManager.OpenHighRewardPopup(
            LocalText.GetString("Tower_First_Conquest_Title"),
            LocalText.GetStringFormat("Tower_First_Conquest_Body", tower.Conquer?.ConquerUserNickname),
            UIUtils.GetRewardList(answer.Acquires),
            () => isRead.TrySetResult());
        if (tower.LobbyResponse is { } lobby) lobby.ConquerRewarded = true;
        Take(answer.Acquires);
        return isRead.Task;
    }

    private static void OnResReceiveSeasonRankReward(SeasonRankRewardResponse answer)
    {
        if (answer.Acquires is not { Count: > 0 } || (answer.MyRanking <= 0 && answer.MyPercentileRank <= 0)) return;
        var rewards = UIUtils.GetRewardList(answer.Acquires);
        PopupManager.OpenPopup(
            PopupId.ChallengetowerSeasonReward, popup => ((TowerSeasonRewardPopup)popup).UpdateView(answer.MyRanking, answer.MyPercentileRank, rewards));
        if (DataManager.ChallengeTower.LobbyResponse is { } lobby) lobby.PrevSeasonRankReward = false;
        Take(answer.Acquires);
    }

    private static void Take(List<QvApiModels.Common.RewardItem>? rewards)
    {
        DataManager.Badge.SetData(BadgeDataManager.Category.ChallengeTower);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, rewards);
    }
}
