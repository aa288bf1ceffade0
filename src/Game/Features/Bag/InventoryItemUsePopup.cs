/*
 * Asks how many of an item to use and previews the currency gained. Open shows the item and starts
 * the counter with the proposal from the content's Data, and each new count recalculates the
 * preview. The use button hands the current count to the content, which sends the request.
 */
using System.Globalization;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Bag;

/// <summary>How many to use, and what that brings.</summary>
public sealed class InventoryItemUsePopup : ItemUsePopup<InventoryItemUseContent>
{
    [Bind] private RewardListItem _item;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private GainCell _gain;
    [Bind] private Button _btnUse;

    private InventoryItemUseContent.UseData? Use => _content == null ? null : _content.Data;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (Use is not { } use) return;
        _item.UpdateView(use.ListItemData);
        _txtName.Value = UIUtils.RemoveRichTextColor(use.ListItemData.GetName());
        _txtDesc.Value = use.ListItemData.GetDesc();
        // The proposal may exceed the stock: 25 missing points with refills of 10 propose 3, and
        // with only 2 owned the base class lowers that to 2.
        StartCount(use.DefaultCount, use.ListItemData.Amount, use.NeedCount);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnUse.Clicked += OnClick_Use;
    }

    protected override void UpdateCountText()
    {
        base.UpdateCountText();
        var row = Use?.ListItemData.ItemData;
        bool isMoney = row is { ConsumeType: ConsumeType.GetCurrency or ConsumeType.GetApCurrency };
        // Items of other kinds have no gain to preview, so the cell is hidden.
        _gain.GameObject.SetActive(isMoney);
        if (row != null && isMoney)
            _gain.Show(IconOf(row), ((long)row.Value * CurrentValue).ToString("N0", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Energy currencies have a table of their own that names the icon; other currencies are looked
    /// up directly by id.
    /// </summary>
    private static Sprite? IconOf(ItemData row) => row.ConsumeType == ConsumeType.GetApCurrency
        ? AtlasService.GetItemSmallIcon(MetaTableManager.ApCurrencyRepository.Get(row.GetCurrencyId)?.IconResource)
        : AtlasService.GetCurrencySmallIcon(row.GetCurrencyId);

    private void OnClick_Use()
    {
        if (_content != null) _content.OnReqUse(CurrentValue);
    }
}
