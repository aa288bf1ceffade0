/*
 * Lets the player pick rewards from a selection box and choose how many boxes to open. Open fills
 * the header and the list, then starts the counter of the base class. A new count rescales the
 * amounts in the content and redraws the rows, while a tap on a row changes the choice and the
 * button. The choice lives in the content's Data, and the popup only reads it.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Bag;

/// <summary>What may be taken out of a box. The key wakes up when enough is chosen.</summary>
public sealed class InventoryItemSelectPopup : ItemUsePopup<InventoryItemSelectContent>
{
    private const int BigStep = 10;

    [Bind] private RewardListItem _mainItem;
    [Bind] private Text _txtMainItemName;
    [Bind] private Text _txtRewardTitle;
    [Bind] private ListView _loopScroll;
    [Bind] private Button _btnSelect;

    private InventoryItemSelectContent.SelectData? Box => _content == null ? null : _content.Data;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (Box is not { } box) return;
        _mainItem.UpdateView(box.Box);
        _txtMainItemName.Value = UIUtils.RemoveRichTextColor(box.Box.GetName());
        _txtRewardTitle.Value = LocalText.GetStringFormat("Inventory_Selection_PopUp_Dec", box.SelectNum);
        // The list is set up before StartCount, which ends in UpdateCountText and refreshes it.
        _loopScroll.Init<InventoryItemSelectItem>(box.ListItemDatas.Count, UpdateScrollItem);
        _loopScroll.Refill();
        // With 35 boxes and a limit of 20, the counter stops at 20.
        StartCount(1, Math.Min(box.Box.Amount, MetaTableManager.ConstantRepository.GetInt("ConsumableSelectBoxMaxUseCount")), BigStep);
        ShowChoice();
    }

    public override void Close()
    {
        base.Close();
        _loopScroll.Clear();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnSelect.Clicked += OnClick_Select;
    }

    protected override void UpdateCountText()
    {
        base.UpdateCountText();
        // Amounts are rescaled from DefaultAmount before the refresh, so the rows show the new
        // totals.
        if (_content != null) _content.UpdateData(CurrentValue);
        _loopScroll.Refresh();
    }

    private void UpdateScrollItem(InventoryItemSelectItem row, int index)
    {
        if (Box is not { } box) return;
        row.UpdateView(box.ListItemDatas[index]);
        row.ClickEvent = OnClick_ListItem;
        // Its row says how many the player has, and the way to more of it leads back here.
        row.ClickEventInfo = entry => Manager!.OpenItemInfoPopup(entry.ListItemData, isHasCount: false);
    }

    private void OnClick_ListItem(ListItem.ListItemData entry)
    {
        if (_content != null) _content.Choose((InventoryItemSelectItem.SelectItemData)entry);
        // Redraws the rows together, since in a box that gives one thing a tap also unselects the
        // previous entry.
        _loopScroll.Refresh();
        ShowChoice();
    }

    private void OnClick_Select()
    {
        if (_content != null) _content.OnReqUseConsumableSelectBoxAsync(CurrentValue);
    }

    private void ShowChoice()
    {
        if (_content == null || Box is not { } box) return;
        // This changes the look only. The content checks IsComplete again before it sends the
        // request.
        _btnSelect.LooksEnabled = _content.IsComplete;
        string key = LocalText.GetString("Inventory_Btn_Take");
        // With two of three chosen the label ends in 2/3; a box that gives one thing shows no
        // counter.
        _btnSelect.Text = box.SelectNum > 1 ? string.Create(CultureInfo.InvariantCulture, $"{key} {_content.SelectedCount}/{box.SelectNum}") : key;
    }
}
