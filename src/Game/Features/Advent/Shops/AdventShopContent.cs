/*
 * Keeps the stalls that are on sale, opens the shop page and carries out purchases.
 * OnResAdventShop rebuilds the stalls from each answer, and the page looks them up by view id,
 * which is AncientCoins or the id of a parade. A tapped item goes through OnShopBuyPopup to
 * OnPurchase, and Take books the result and refreshes the page. When a season's time runs out, the
 * page calls UpdateView, which fetches the list again.
 */
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Advents;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Shops;

/// <summary>The parade's shop: a stall for old coins, which is always there, and one for each season's tokens.</summary>
public sealed class AdventShopContent : ContentBase
{
    /// <summary>The stall for old coins. Each of the others has the id of its parade.</summary>
    public const int AncientCoins = 0;

    private readonly List<Stall> _stalls = [];

    private AdventShopPage? _page;

    /// <summary>The seasons that still have a stall.</summary>
    public IEnumerable<Stall> Seasons => _stalls.Where(static stall => stall.ViewId != AncientCoins);

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Advent_Shop_Help_Desc_Title_Main"),
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Advent_Shop_Help_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Advent_Shop_Help_Desc_Body_0{i}"))]));

    /// <summary>Fetches what is on sale, and opens the shop.</summary>
    public async Task OnReqAdventShop()
    {
        // The page opens only after an answer that is not null, since it looks for its first stall
        // as it opens.
        if (await NetworkHandler.Advent.ShopListAsync(OnResAdventShop) is not null && !IsGone) await OnStartContentAsync();
    }

    public override Task OnStartContentAsync() => PageManager.OpenPageAsync(PageId.AdventShop, page =>
    {
        _page = (AdventShopPage)page;
        _page.OnInitialize(this);
    });

    /// <summary>
    /// Null for a stall that is closed or was never listed; callers have to expect that.
    /// </summary>
    public Stall? GetStall(int viewId) => _stalls.Find(stall => stall.ViewId == viewId);

    public void OnResAdventShop(AdventShopResponse answer)
    {
        // Each answer replaces the whole list with new Stall objects, so one that a view still
        // holds is no longer the one found here.
        _stalls.Clear();
        if (MetaTableManager.AdventShopRepository.GetDefaultData() is { } coins) _stalls.Add(new Stall(AncientCoins, coins, 0, answer.AncientCoinShopCount ?? []));
        // A season gets a stall only if its end time is still valid and both its parade and its
        // shop are in the tables. Others are passed over, which also keeps them out of the tabs.
        foreach (var season in answer.AdventShops ?? [])
            if (UIUtils.IsValidRestTime(season.EndAt) && MetaTableManager.AdventLobbyRepository.Get(season.AdventLobbyId) is { } parade
                && MetaTableManager.AdventShopRepository.Get(parade.ShopId) is { } shop)
                _stalls.Add(new Stall(season.AdventLobbyId, shop, season.EndAt, season.Count ?? []));
    }

    /// <summary>Asks before something is bought.</summary>
    public void OnShopBuyPopup(int viewId, AdventShopListItem.ItemData goods)
    {
        // Goods that are sold out bring a message instead of the question. Goods without reward
        // data bring neither.
        if (goods.IsSoldOut) ToastManager.ShowSystemMsgStringId("Advent_Shop_Sold_Out_Goods_Msg");
        else if (goods.RewardListItemData is { } reward)
            PopupManager.OpenShopBuyInfoPopup(reward, goods.PriceType, goods.PriceId, goods.Price, () => OnPurchase(viewId, goods.MetaId));
    }

    public void OnPurchase(int viewId, int productId)
    {
        // The two kinds of stall have separate requests. The answer for a season names its own
        // parade, while the one for old coins is booked under AncientCoins.
        if (viewId == AncientCoins) NetworkHandler.Advent.AncientShopPurchaseAsync(productId, answer => Take(AncientCoins, answer.Consumes, answer.Acquires, answer.Count));
        else NetworkHandler.Advent.AdventShopPurchaseAsync(productId, viewId, answer => Take(answer.AdventLobbyId, answer.Consumes, answer.Acquires, answer.Count));
    }

    /// <summary>A season's stall has closed while the player stands before it.</summary>
    public async Task UpdateView(int viewId)
    {
        // An open question about buying would belong to the stall that has just closed, so popups
        // go before the new list is fetched.
        PopupManager.CloseAll();
        bool isKnown = await NetworkHandler.Advent.ShopListAsync(OnResAdventShop) is not null;
        // The page or the content may have gone during the wait, so this is checked again before
        // either is used.
        if (IsGone || _page == null) return;
        // Without an answer it is closed all the same.
        if (!isKnown) _stalls.RemoveAll(stall => stall.ViewId == viewId && !UIUtils.IsValidRestTime(stall.EndAt));
        // The stalls are up to date by now even if the page is hidden; only the redrawing is
        // skipped.
        if (!_page.GameObject.ActiveInHierarchy) return;
        // Tabs are rebuilt before the view is chosen, because SetView marks the right one among
        // them. If the stall is gone, the player is led to the old coins.
        _page.CreateLegendPieceButton();
        _page.SetView(GetStall(viewId) == null ? AncientCoins : viewId);
    }

    private void Take(int viewId, List<RewardItem>? paid, List<RewardItem>? got, KeyValuePair<int, int> count)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, paid);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, got);
        if (got is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(got));
        // The stall may have closed while the purchase was under way, and then there is no count
        // to update. Inventory and reward popup do not depend on it.
        GetStall(viewId)?.SetBuyCount(count.Key, count.Value);
        if (!IsGone && _page != null) _page.UpdateView();
    }

    /// <summary>A stall with its goods. A season may have a guest of honour, who stands in front of them.</summary>
    public sealed class Stall
    {
        /// <param name="endAt">When it closes; 0 for never.</param>
        /// <param name="bought">How often the player has bought each thing.</param>
        internal Stall(int viewId, AdventShopData shop, long endAt, List<KeyValuePair<int, int>> bought)
        {
            (ViewId, Shop, EndAt) = (viewId, shop, endAt);
            var products = MetaTableManager.AdventShopProductRepository.GetDatas(shop.ProductGroupNum);
            // The stall for old coins has no guest, so the table is not asked for one.
            var guest = viewId == AncientCoins ? null : MetaTableManager.AdventShopProductRepository.GetSpineData(shop.ProductGroupNum);
            // A guest whose goods are not a known unit cannot be shown as a figure, so Hero stays
            // null and the view uses its full list.
            Hero = guest != null && MetaTableManager.UnitRepository.Get(guest.GoodsId) != null ? guest : null;
            if (Hero != null) HeroGoods = Describe(Hero, 0);
            // The guest is kept out of the ordinary goods, so that it is not offered twice.
            // Indexes are given after this filter and run from 0 without gaps.
            Goods = [.. products.Where(product => product.Id != guest?.Id).Select(Describe)];

            // A product that is not in the list counts as bought 0 times, because Find then gives
            // a default pair whose Value is 0.
            AdventShopListItem.ItemData Describe(AdventShopProductData product, int index) => new(product, bought.Find(count => count.Key == product.Id).Value, index);
        }

        public int ViewId { get; }

        public AdventShopData Shop { get; }

        public long EndAt { get; }

        public List<AdventShopListItem.ItemData> Goods { get; }

        public AdventShopProductData? Hero { get; }

        public AdventShopListItem.ItemData? HeroGoods { get; }

        internal void SetBuyCount(int productId, int count)
        {
            // HeroGoods is asked first because the hero is not among Goods. An id found in neither
            // place changes nothing.
            if (HeroGoods?.MetaId == productId) HeroGoods.UpdateBuyCount(count);
            else Goods.Find(goods => goods.MetaId == productId)?.UpdateBuyCount(count);
        }
    }
}
