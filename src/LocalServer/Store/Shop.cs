using LocalServer.Inventory;
using QvApiModels.Common;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Store;

/// <summary>One shop as one player finds it: what is put on its stand, and when.</summary>
internal sealed class Shop(Player player, ShopData row)
{
    private readonly Call _call = player.Call;
    private readonly StandState _state = player.State<StandState>();

    public ShopData Row => row;

    /// <summary>The stand that the player was last shown, while its time lasts and the tables still know its products.</summary>
    public Stand? Seen =>
        _state.Stands.TryGetValue(row.ShopType, out Stand? stand)
        && _call.NowMs < stand.EndsAt
        && stand.Shelves.TrueForAll(shelf => _call.Tables.ShopProductRepository.Get(shelf.ProductId) != null)
            ? stand
            : null;

    public Stand Visit()
    {
        if (Seen is { } seen) return seen;

        // Counted from a Monday, so that a shop of seven days changes with the week.
        long length = Math.Max(1, row.RenewDay) * Calendar.Day;
        long sinceRenewal = (_call.NowMs - Calendar.StartOfWeek(0)) % length;
        var stand = _state.Stands[row.ShopType] = new Stand { EndsAt = _call.NowMs - sinceRenewal + length };
        Fill(stand);
        return stand;
    }

    public void Fill(Stand stand)
    {
        stand.BundleId = BundleOfLevel();
        // Whoever pays for other goods sees others, where there are any of as much use.
        List<int> refused = [.. stand.Shelves.Where(static shelf => !shelf.IsSold).Select(static shelf => shelf.ProductId)];
        stand.Shelves.Clear();
        foreach (ShopBundleData place in _call.Tables.ShopBundleRepository.GetValues().Where(place => place.BundleId == stand.BundleId).OrderBy(place => place.ProductSlot))
        {
            List<int> products = ProductsOf(place);
            List<int> notShownYet = [.. products.Except(ShownBeside(stand, place.ProductSlot))];
            List<int> best = [.. (notShownYet.Count > 0 ? notShownYet : products).GroupBy(id => (UseOfProduct(id), !refused.Contains(id))).MaxBy(static group => group.Key)!];
            stand.Shelves.Add(new Shelf { Slot = place.ProductSlot, ProductId = _call.Dice.Pick(best) });
        }
    }

    private int BundleOfLevel()
    {
        (int Level, int Bundle)[] steps =
        [
            (row.UserLevel01, row.BundleId01), (row.UserLevel02, row.BundleId02), (row.UserLevel03, row.BundleId03), (row.UserLevel04, row.BundleId04),
            (row.UserLevel05, row.BundleId05), (row.UserLevel06, row.BundleId06), (row.UserLevel07, row.BundleId07), (row.UserLevel08, row.BundleId08),
            (row.UserLevel09, row.BundleId09), (row.UserLevel10, row.BundleId10),
        ];
        return steps.FirstOrDefault(step => step.Level >= player.Level, steps.MaxBy(step => step.Level)).Bundle;
    }

    private static List<int> ProductsOf(ShopBundleData place)
    {
        List<int> products =
        [
            place.ProductId01, place.ProductId02, place.ProductId03, place.ProductId04, place.ProductId05,
            place.ProductId06, place.ProductId07, place.ProductId08, place.ProductId09, place.ProductId10,
        ];
        return products.FindAll(id => id != 0);
    }

    /// <summary>
    /// 2 for what the player can use, 1 for a hero who would leave but a soul stone and for stones whose hero has not come yet, 0 for what is there
    /// already, needed no more or carried by none of the helpers. A box is of as much use as the best in it.
    /// </summary>
    private int UseOfProduct(int productId)
    {
        ShopProductData product = _call.Tables.ShopProductRepository.GetOrThrow(productId);
        if (product.GoodsType == RewardType.Item)
        {
            if (_call.Tables.ConsumableSelectRepository.Find(product.GoodsId) is { } choices)
                return choices.Max(choice => UseOf(Goods.Of(choice.Type, choice.RewardId, choice.RewardAmount)));
            if (_call.Tables.ConsumableBoxRepository.Find(product.GoodsId) is { } prizes)
                return prizes.Max(prize => UseOf(Goods.Of(prize.RewardType, prize.RewardId, prize.RewardCount)));
        }

        return UseOf(Goods.Of(product.GoodsType, product.GoodsId, 1));
    }

    private int UseOf(Goods goods)
    {
        return goods.Type switch
        {
            TransactionItemType.Hero when player.Heroes.FindByUnit(goods.Id) != null =>
                IsNeeded(Logics.Growth.GetPromotionItemId(_call.Tables.UnitRepository.GetOrThrow(goods.Id))) ? 1 : 0,
            TransactionItemType.Helper when player.Heroes.HasHelper(goods.Id) => 0,
            TransactionItemType.Item when !IsNeeded(goods.Id) || (_call.Tables.BoostRepository.GetDataToItemId(goods.Id) is { } boost && !CanCarry(boost)) => 0,
            TransactionItemType.Item when Keepsakes.HeroOf(player, _call.Tables.ItemRepository.GetOrThrow(goods.Id)) is { } unit && player.Heroes.FindByUnit(unit.Id) == null => 1,
            _ => 2,
        };

        bool CanCarry(BoostData boost) => player.Heroes.Helpers.Any(id => _call.Tables.HelperRepository.Get(id)?.Boosts.Any(place => place.Id == boost.Id) == true);
        bool IsNeeded(int itemId) => Keepsakes.Lacking(player, _call.Tables.ItemRepository.GetOrThrow(itemId)) > 0;
    }

    /// <summary>The products in the same area, if that area wants no product twice.</summary>
    private IEnumerable<int> ShownBeside(Stand stand, int slot) =>
        from area in _call.Tables.ShopAreaRepository.GetValues()
        where area.ShopType == row.ShopType && !area.PickSameItem && area.PlaceStart <= slot && slot <= area.PlaceEnd
        from shelf in stand.Shelves
        where shelf.Slot >= area.PlaceStart
        select shelf.ProductId;
}
