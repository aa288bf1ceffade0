/*
 * Shows the item, the count and the income that this count brings. Open sizes the layout by the
 * number of rewards and starts the counter, which calls UpdateCountText for the first time. Each
 * later change of the count fills the gain cells again from the content's Data.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Bag;

/// <summary>Shows how much of everything so many bring.</summary>
public sealed class InventoryItemUseFastAutoPopup : ItemUsePopup<InventoryItemUseFastAutoContent>
{
    private const int BigStep = 10;
    private const float ViewOne = 798;
    private const float ViewFour = 962;
    private const float GainsOne = 76;
    private const float GainsFour = 242;

    [Bind] private Transform _rtView;
    [Bind] private Transform _rtRewardCurrency;
    [Bind] private RewardListItem _item;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Button _btnUse;
    [Bind] private GainCell[] _gains = [];

    private InventoryItemUseFastAutoContent.UseData? Use => _content == null ? null : _content.Data;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (Use is not { } use) return;
        // Only exactly one reward gets the small layout; an empty list takes the tall one, like
        // two or more.
        bool isOne = use.GetRewardDatas.Count == 1;
        _rtView.Height = isOne ? ViewOne : ViewFour;
        _rtRewardCurrency.Height = isOne ? GainsOne : GainsFour;
        _item.UpdateView(use.ListItemData);
        _txtName.Value = UIUtils.RemoveRichTextColor(use.ListItemData.GetName());
        _txtDesc.Value = use.ListItemData.GetDesc();
        StartCount(1, Math.Min(use.ListItemData.Amount, MetaTableManager.ConstantRepository.GetInt("FastAutoRewardMaxUseCount")), BigStep);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The base call above wires the counter buttons, so an override must keep it.
        _btnUse.Clicked += OnClick_Use;
    }

    protected override void UpdateCountText()
    {
        base.UpdateCountText();
        if (Use is not { } use) return;
        Slots.Fill(_gains, use.GetRewardDatas, (cell, gain) =>
        {
            // The product is taken in long so that it cannot overflow int. An item value of 60 and
            // a count of 3 pass 180 to GetIncome along with the reward's count.
            long amount = DataManager.FleaMarket.GetIncome(gain.Count, (long)(use.ListItemData.ItemData?.Value ?? 0) * CurrentValue);
            cell.Show(AtlasService.GetItemLargeIcon(gain.IconName), gain.IsCustomerGift ? "???" : UIUtils.ToMonetary(amount));
        });
    }

    private void OnClick_Use()
    {
        if (_content != null) _content.OnReqItemUseFastCollectAsync(CurrentValue);
    }
}
