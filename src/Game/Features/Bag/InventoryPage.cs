/*
 * Shows the bag as a scrolling list with tabs and a sort dropdown. Open makes the content rebuild
 * its data, and the content calls UpdateView in return if the page is open. UpdateView brings the
 * tabs and dropdown in line with the saved state, and ShowItems sorts the list and redraws the
 * rows. A change of tab takes the same path after filtering.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Items;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;
using Stack = Game.Ui.Rows.Items.InventoryItemListItem.InventoryItemListItemData;

namespace Game.Features.Bag;

/// <summary>What the player owns, in cells.</summary>
public sealed class InventoryPage : Page<InventoryContent>
{
    [Bind] private Button _btnBack;
    [Bind] private ToggleGroup _tabs;
    [Bind] private ListView _loopScroll;
    [Bind] private UISortDropdown _sort;
    [Bind] private UIEmptyListView _empty;

    public override PageId GetId() => PageId.Inventory;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<InventoryItemListItem>(_content.InvnetoryItemListDatas.Count, UpdateScrollItem);
        // The labels stand in the order of the sort kinds, since SelectIndex is cast to that enum
        // and back.
        _sort.OnInitialize(
            UpdateItemSort,
            [
                LocalText.GetString("Inventory_Btn_Filter_EarnTime"),
                LocalText.GetString("Common_Btn_Grade"),
                LocalText.GetString("Inventory_Btn_Filter_Count"),
            ],
            DataManager.SortDropdown.GetInvenSortDescending());
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        // Comes after the base call, because UpdateData redraws only a page whose IsOpened is
        // true.
        if (_content != null) _content.UpdateData();
    }

    public override void Close()
    {
        _loopScroll.Clear();
        base.Close();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _empty.SetActive(_content.InvnetoryItemListDatas.Count == 0);
        _empty.UpdateView("Inventory_Empty");
        _tabs.SelectQuietly((int)_content.CurrentFilterType);
        int saved = (int)DataManager.SortDropdown.GetInvenSortType();
        // The filtered list is still unsorted, so ShowItems must run either way: through the
        // dropdown's callback when the index changes, directly when it does not.
        if (_sort.SelectIndex != saved) _sort.SetListItemIndex(saved);
        else ShowItems(DataManager.SortDropdown.GetInvenSortDescending());
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _tabs.Changed += OnClick_Tab;
    }

    private void OnClick_Tab(int tab)
    {
        if (_content == null || tab < 0) return;
        // The tab number is cast to FilterType, so the toggles must follow the enum, from 0 for
        // Hero to 4 for All.
        _content.SetFilterType((InventoryContent.FilterType)tab);
        _loopScroll.Clear();
        UpdateView();
    }

    /// <summary>Another order is read from its beginning.</summary>
    private void UpdateItemSort(bool isDescending)
    {
        _loopScroll.Clear();
        ShowItems(isDescending);
    }

    private void ShowItems(bool isDescending)
    {
        if (_content == null) return;
        _content.UpdateItemSort(_sort.SelectIndex, isDescending);
        // The count is set after sorting and before the refresh, so rows are drawn against the
        // current list.
        _loopScroll.SetCount(_content.InvnetoryItemListDatas.Count);
        _loopScroll.Refresh();
    }

    private void UpdateScrollItem(InventoryItemListItem row, int index)
    {
        // The list can shrink before the view learns its new count, so an index past the end is
        // ignored.
        if (_content == null || index >= _content.InvnetoryItemListDatas.Count) return;
        row.UpdateView(_content.InvnetoryItemListDatas[index]);
        row.ClickEvent = stack => _content.OnOpenItemPopup((Stack)stack);
    }
}
