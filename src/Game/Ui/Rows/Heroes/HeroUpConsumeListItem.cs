using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Heroes;

/// <summary>Something that a hero's next step takes: how many the player has, and how many it needs.</summary>
public sealed class HeroUpConsumeListItem : ListItem
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtCount;
    [Bind] private Text _txtNeed;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not HeroUpConsumeListItemData data) return;
        if (data.ListItemData != null) _reward.UpdateView(data.ListItemData);
        _txtCount.Value = UIUtils.ToMonetary(data.Amount);
        _txtNeed.Value = $"/{UIUtils.ToMonetary(data.NeedAmount)}";
        bool isShort = UIUtils.CheckCurrencyLackBrown(_txtCount, data.Amount, data.NeedAmount);
        _reward.SetUIEffectModeInGroup(isShort ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _reward.ClickEvent = RewardCells.Explain;
    }

    public sealed class HeroUpConsumeListItemData : ListItemData
    {
        public HeroConsumeType ConsumeType { get; set; }

        public int MetaId { get; set; }

        public RewardListItem.RewardListItemData? ListItemData { get; set; }

        public long Amount { get; set; }

        public long NeedAmount { get; set; }
    }
}
