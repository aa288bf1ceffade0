using Game.Services;
using Game.Ui.Popups;
using Game.Ui.Rows.Packages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Everything in a package, or what was picked for a basket. The purchase is made here.</summary>
public sealed class PackageshopProductListPopup : Popup
{
    [Bind] private PackageOffer _offer;
    [Bind] private ListView _loopScroll;
    [Bind] private RefundKeys _refunds;
    [Bind] private GameObject _goBuy;
    [Bind] private GameObject _goEnded;
    [Bind] private Countdown _sale;

    public void SetData(PackageshopMainContent shop, PackageShopData package, List<CustomPick>? picks)
    {
        List<RewardListItem.RewardListItemData> rewards = picks?.ConvertAll(static pick => pick.Reward) ?? PackageshopMainContent.GetProducts(package);
        _loopScroll.Init<PackageshopProductListItem>(rewards.Count, (row, index) =>
            row.UpdateView(new PackageshopProductListItem.PackageshopProductListItemData
            {
                Index = index,
                ProductListId = package.ProductListId,
                RewardListItemData = rewards[index],
            }));
        _loopScroll.Refill();
        _offer.BuyEvent = () => _ = shop.ReqBuyItem(package.Id, picks?.ConvertAll(static pick => pick.ProductNum), this);
        _offer.Show(shop, package);
        _refunds.UpdateView();
        ShowSale(isOver: false);
        _sale.Begin(DataManager.Packageshop.GetDisplayStand(package.Id)?.EndDate ?? Util.GetCurrentTimeStampMilliseconds(), () => ShowSale(isOver: true));
    }

    private void ShowSale(bool isOver)
    {
        _goBuy.SetActive(!isOver);
        _goEnded.SetActive(isOver);
    }
}
