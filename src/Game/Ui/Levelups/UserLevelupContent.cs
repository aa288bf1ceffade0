using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;

namespace Game.Ui.Levelups;

/// <summary>What a new level of the player brings.</summary>
public sealed class UserLevelupContent : ContentBase
{
    private UserLevelupPopup? _view;

    /// <summary>Its presents, each kind once.</summary>
    public List<RewardItem> Rewards { get; private set; } = [];

    public List<RewardListItem.RewardListItemData> RewardItemDatas { get; } = [];

    public long ChangedAp { get; private set; }

    public long PrevAp { get; private set; }

    public long CurrAp { get; private set; }

    public long UserLevel { get; private set; }

    public void SetReward(List<RewardItem> levelUpReward, List<ItemCapacity> levelUpItemCapacities, long userLevel)
    {
        UserLevel = userLevel;
        Rewards = UIUtils.SumUp([.. levelUpReward.Where(static reward => reward.Type is TransactionItemType.Item or TransactionItemType.Currency)]);
        RewardItemDatas.Clear();
        RewardItemDatas.AddRange(UIUtils.GetRewardList(Rewards));
        var energy = levelUpItemCapacities.FindAll(static capacity => capacity.Type == TransactionItemType.Ap);
        (PrevAp, CurrAp) = energy.Count > 0 ? (energy[0].PrevCapacity, energy[^1].CurrentCapacity) : (0, 0);
        ChangedAp = CurrAp - PrevAp;
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.CommonUserLevelup, popup =>
    {
        _view = (UserLevelupPopup)popup;
        _view.OnInitialize(this);
    });

    public bool IsViewClose() => _view == null || !_view.IsOpened;
}
