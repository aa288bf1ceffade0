using Game.Data;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using CustomItem = Game.Ui.Rows.Items.CustomPackageItemListItem.CustomPackageItemListItemData;
using ProductType = Game.Data.PackageshopDataManager.CustomPackageProductType;

namespace Game.Features.Shops.Packages;

/// <summary>One place in a basket: a thing that is always in it, or one of a few from which the player picks.</summary>
public sealed class CustomPackageProductList : Component
{
    [Bind] private GameObject _goAdd;
    [Bind] private RewardListItem _choosed;
    [Bind] private GameObject _goChoices;
    [Bind] private CustomPackageItemListItem[] _choices = [];
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtFixed;

    private List<CustomItem> _items = [];
    private CustomItem? _pick;
    private bool _isRefused = true;

    /// <summary>After each change.</summary>
    public event Action? Picked;

    /// <summary>Null while the player has still to choose.</summary>
    public CustomPick? Pick => _isRefused || _pick == null ? null : new CustomPick(_pick.ProductNum, _pick.RewardItemData);

    /// <param name="group">What is in it, or can be.</param>
    /// <param name="isOffer">Nothing is picked yet: a tap only explains the things.</param>
    public void Init(PackageshopDataManager.CustomPackageProductData group, bool isOffer = false)
    {
        bool isFixed = group.CustomPackageProductType == ProductType.Fixed;
        _items = [.. group.ItemDatas.Select((item, i) => (item, i, Reward: UIUtils.GetRewardData(item.Product))).Where(static one => one.Reward != null)
            .Select(one => new CustomItem(one.i, one.item.Product.ProductNum, one.Reward!, isOffer ? ProductType.Fixed : group.CustomPackageProductType))];
        _pick = isFixed ? _items.FirstOrDefault() : null;
        _isRefused = _items.Count == 0 || _items.Count > (isFixed ? 1 : _choices.Length);
        if (_isRefused) Log.Error($"고정 목록의 아이템 개수가 {_items.Count}개 입니다.");
        _txtTitle.Value = Services.Texts.LocalText.GetString(isFixed ? "Package_Custom_Fixed" : "Package_Custom_Pick");
        _txtFixed.GameObject.SetActive(isFixed);
        _txtFixed.Value = _pick?.RewardItemData.GetName() ?? "";
        _goChoices.SetActive(!isFixed);
        UpdateView();
    }

    private void UpdateView()
    {
        _goAdd.SetActive(_pick == null);
        RewardCells.Show(_choosed, _pick?.RewardItemData);
        if (_pick?.CustomPackageProductType == ProductType.Fixed) return;
        _choosed.ClickEvent = _ => OnClick_Item(_pick!);
        Slots.Fill(_choices, _items, (row, choice) =>
        {
            row.UpdateView(choice);
            row.ClickEvent = item => OnClick_Item((CustomItem)item);
        });
    }

    /// <summary>A second tap takes it out again.</summary>
    private void OnClick_Item(CustomItem item)
    {
        if (_pick != null) _pick.IsSelect = false;
        _pick = _pick == item ? null : item;
        if (_pick != null) _pick.IsSelect = true;
        UpdateView();
        Picked?.Invoke();
    }
}
