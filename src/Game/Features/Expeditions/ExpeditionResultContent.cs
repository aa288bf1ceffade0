using Game.Data;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Rows.Rewards;
using QvApiModels.Expedition;
using QvMetaTable.Tables;

namespace Game.Features.Expeditions;

/// <summary>What a party brought home, and why it is so much.</summary>
public sealed class ExpeditionResultContent : ContentBase
{
    private Action? _done;

    public ResultData Data { get; private set; } = new(new(), null, new(), [], []);

    /// <param name="bonusRewards">What the diary tells of.</param>
    /// <param name="done">When everything has been seen.</param>
    public void SetData(ExpeditionDiary diary, ExpeditionData? errand, ExpeditionResultView result, IEnumerable<ExpeditionResultListItem.ItemData> bonusRewards, Action? done)
    {
        _done = done;
        var finds = ExpeditionDataManager.GetRewardList(result.ExpeditionRewards)
            .ConvertAll(static find => new ExpeditionResultListItem.ItemData { ListItemData = UIUtils.GetReward(find.Reward) });
        finds.AddRange(bonusRewards);
        for (int i = 0; i < finds.Count; i++) finds[i].Index = i;
        var gained = UIUtils.GetRewardList(ExpeditionDataManager.GetRewardList(result.RewardItems).ConvertAll(static gain => gain.Reward));
        Data = new ResultData(diary, errand, result, finds, gained);
    }

    public override Task OnStartContentAsync() => PopupManager.OpenPopupAsync(PopupId.ExpeditionResult, popup => ((ExpeditionResultPopup)popup).OnInitialize(this), false);

    /// <summary>Hands it all over.</summary>
    public void OnRewardPopup() => PopupManager.OpenRewardPopup(Data.RewardItems, _done);

    /// <param name="ListItemDatas">The finds, and behind them what the diary tells of.</param>
    /// <param name="RewardItems">What the player got, in sum.</param>
    public sealed record ResultData(
        ExpeditionDiary Diary, ExpeditionData? ExpeditionData, ExpeditionResultView Result, List<ExpeditionResultListItem.ItemData> ListItemDatas,
        List<RewardListItem.RewardListItemData> RewardItems);
}
