using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Heroes;

/// <summary>Something that a hero's next step takes: how many the player has, and how many it needs.</summary>
public sealed class HeroUpConsumeListItem : ListItem<HeroUpConsumeListItem.HeroUpConsumeListItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtCount;
    [Bind] private Text _txtNeed;

    protected override void Show(HeroUpConsumeListItemData data)
    {
        if (data.ListItemData != null) _reward.UpdateView(data.ListItemData);
        _txtCount.Value = UIUtils.ToMonetary(data.Amount);
        _txtNeed.Value = $"/{UIUtils.ToMonetary(data.NeedAmount)}";
        bool isShort = UIUtils.CheckCurrencyLackBrown(_txtCount, data.Amount, data.NeedAmount);
        _reward.SetUIEffectModeInGroup(isShort ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    /// <summary>Shows a price, a thing in each row. Returns whether the player can pay it.</summary>
    public static bool Show(HeroUpConsumeListItem[] rows, IReadOnlyList<HeroUpConsumeListItemData> costs)
    {
        Slots.Fill(rows, costs, static (row, cost) => row.UpdateView(cost));
        return costs.All(static cost => cost.Amount >= cost.NeedAmount);
    }

    /// <summary>Tells about the first thing of which there is too little, and leads to where one gets more.</summary>
    public static void TellMissing(HeroUpConsumeListItem[] rows)
    {
        var missing = Array.Find(rows, static row => row.GameObject.ActiveSelf && row.Data is HeroUpConsumeListItemData cost && cost.Amount < cost.NeedAmount);
        if (missing != null && missing._reward.GetData() is { } thing) RewardCells.Explain(thing);
        else ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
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
