using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Defines;
using Stack = Game.Ui.Rows.Items.InventoryItemListItem.InventoryItemListItemData;

namespace Game.Features.Bag;

/// <summary>The bag: what is in it, by kind and in the order that the player likes, and what each thing does when it is tapped.</summary>
public sealed partial class InventoryContent : ContentBase
{
    private readonly List<Stack> _all = [];

    private InventoryPage? _view;
    private InventoryItemUseContent? _use;
    private InventoryItemSelectContent? _select;
    private InventoryItemUseFastAutoContent? _useFastAuto;

    /// <summary>The tabs, in their order.</summary>
    public enum FilterType
    {
        Hero,
        Boost,
        Consume,
        Etc,
        All,
    }

    /// <summary>What the page shows.</summary>
    public List<Stack> InvnetoryItemListDatas { get; private set; } = [];

    public FilterType CurrentFilterType { get; private set; } = FilterType.All;

    public override void OnInitialize()
    {
        base.OnInitialize();
        _use = Companion<InventoryItemUseContent>();
        _select = Companion<InventoryItemSelectContent>();
        _useFastAuto = Companion<InventoryItemUseFastAutoContent>();
    }

    public override Task OnStartContentAsync() => PageManager.OpenPageAsync(PageId.Inventory, page =>
    {
        _view = (InventoryPage)page;
        _view.OnInitialize(this);
    });

    public void SetFilterType(FilterType type)
    {
        if (type == CurrentFilterType) return;
        CurrentFilterType = type;
        UpdateFilterInventory();
    }

    /// <summary>Something was used up, or bought on a page that hid the bag.</summary>
    public void UpdateData()
    {
        SetData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>Does with a thing what a tap on it does, if it is shown.</summary>
    public void OnOpenItemPopup(int itemId)
    {
        if (InvnetoryItemListDatas.Find(stack => stack.RewardItemData?.MetaId == itemId) is { } found) OnOpenItemPopup(found);
    }

    public void OnOpenItemPopup(Stack stack)
    {
        switch (stack.PopupType)
        {
            case ItemPopupType.Use when _use != null:
                _use.SetData(stack, UpdateData);
                _ = _use.OnStartContentAsync();
                break;
            case ItemPopupType.ConsumableSelectBox when _select != null:
                _select.SetData(stack, UpdateData);
                _select.OnStartContent();
                break;
            case ItemPopupType.ConsumableBox when stack.RewardItemData is { } box:
                PopupManager.OpenConsumableBoxPopup(stack.InventoryId, box, UpdateData);
                break;
            case ItemPopupType.FastAutoReward when _useFastAuto != null && DataManager.FleaMarket.MainStall != null:
                _useFastAuto.SetData(stack, UpdateData);
                _useFastAuto.OnStartContent();
                break;
            case ItemPopupType.Normal or ItemPopupType.FastAutoReward when stack.RewardItemData is { } item:
                PopupManager.OpenItemInfoPopup(item, false);
                break;
        }
    }

    private T Companion<T>() where T : ContentBase, new()
    {
        var content = GameObject.GetOrAdd<T>();
        content.OnInitialize();
        return content;
    }
}
