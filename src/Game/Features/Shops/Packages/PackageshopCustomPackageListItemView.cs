using Game.Ui.Rows;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops.Packages;

/// <summary>A basket that the player fills. Without all picks its key is grey.</summary>
public sealed class PackageshopCustomPackageListItemView : PackageshopItemView
{
    [Bind] private PackageOffer _offer;
    [Bind] private CustomPackageProductList[] _productList = [];
    [Bind] private Button _btnReady;

    public override void SetData(PackageshopMainContent shop, PackageShelf shelf)
    {
        base.SetData(shop, shelf);
        _offer.BuyEvent = OnClick_Info;
        var groups = DataManager.Packageshop.GetCustomPackageGroup(Packages[0].Id);
        Slots.Fill(_productList, groups, (list, group) =>
        {
            list.Init(group);
            list.Picked += UpdateBuyButton;
        });
    }

    public override void UpdateView(int moveTableId)
    {
        _offer.Show(_content, Packages[0]);
        UpdateBuyButton();
    }

    /// <summary>What the player has picked so far.</summary>
    public List<int> GetCustomItemIDs() => [.. Picks.OfType<CustomPick>().Select(static pick => pick.Reward.MetaId)];

    private IEnumerable<CustomPick?> Picks => _productList.Where(static list => list.GameObject.ActiveSelf).Select(static list => list.Pick);

    private List<CustomPick>? GetPicks()
    {
        var picks = Picks.ToList();
        return picks.TrueForAll(static pick => pick != null) ? picks.ConvertAll(static pick => pick!) : null;
    }

    private void UpdateBuyButton() => _btnReady.LooksEnabled = GetPicks() != null;

    private void OnClick_Info()
    {
        if (GetPicks() is { } picks) _content.OpenPopup_ProductList(Packages[0], picks);
        else ToastManager.ShowSystemMsgStringId("Package_Custom_Missing");
    }
}
