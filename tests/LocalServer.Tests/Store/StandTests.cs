/*
 * Checks the stands on which goods are sold for the game's own currencies. A test asks for a stand
 * with Display, buys from it by goods and slot, or has it filled anew with Refresh. What a stand
 * shows depends on the player's possessions and on the clock, so the tests grant goods and move
 * time before they look again.
 */
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Store;
using QvMetaTable.Defines;
using ShopType = QvApiModels.Store.ShopType;

namespace LocalServer.Tests.Store;

/// <summary>The shops that take the game's own currencies.</summary>
public sealed class StandTests
{
    /// <summary>
    /// Both are goods that the guild and normal stands must leave out once the player has plenty of
    /// what they give.
    /// </summary>
    private const int FernsStone = 9301004, AnyStone = 9200508;

    /// <summary>
    /// Each row gives the number of places and the day of the next filling. The clock starts on
    /// Wednesday, 10 March 2027, so daily stands change on the 11th and the weekly one on Monday
    /// the 15th.
    /// </summary>
    [Theory]
    [InlineData(ShopType.Normal, 12, "2027-03-11")]
    [InlineData(ShopType.Guild, 8, "2027-03-11")]
    [InlineData(ShopType.League, 8, "2027-03-11")]
    [InlineData(ShopType.Mileage, 12, "2027-03-15")]     // the next Monday
    public async Task Each_place_sells_once_at_its_price_until_the_stand_is_filled_anew(ShopType shop, int places, string renewal)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        DisplayStand stand = await player.Ask(StoreApi.Display, shop);
        // Slots are numbered from 1 without gaps, and no product may stand in two of them.
        Assert.Equal(Enumerable.Range(1, places), stand.Stocks!.Select(stock => stock.ProductSlot));
        Assert.Distinct(stand.Stocks!.Select(stock => stock.ProductId));
        Assert.StartsWith(renewal + "T00:00:00", Calendar.DateOf(stand.NextAutoRefreshAt).ToString("O"), StringComparison.Ordinal);

        foreach (Stock stock in stand.Stocks!)
        {
            // Grants exactly the price in the currency of this place, so that each purchase can be
            // paid whatever the others cost.
            player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(stock.CurrencyId, stock.CurrenyAmount)));
            PurchaseResponse bought = await player.Send(StoreApi.PurchaseStock, new PurchaseRequest(), shop, stock.GoodsCurrencyId, stock.ProductSlot);
            Assert.Equal(stock.CurrenyAmount, bought.Consumes!.Sum(paid => paid.Amount));
            // A sold place stays on the stand with its goods, but with an amount of 0.
            Assert.Equal((stock.GoodsCurrencyId, 0), (bought.Stock!.GoodsCurrencyId, bought.Stock.GoodsAmount));
            // Goods arrive in one of two ways: as they are, in the amount shown, or opened, when
            // what was inside names them as its reason.
            Assert.Contains(bought.Acquires!, got => got.ReasonMetaId == stock.GoodsCurrencyId || (got.MetaId, got.Amount) == (stock.GoodsCurrencyId, stock.GoodsAmount));
            // The second attempt is refused because the place is sold, not because the money is
            // spent.
            await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.PurchaseStock, new PurchaseRequest(), shop, stock.GoodsCurrencyId, stock.ProductSlot);
        }

        // Up to the last millisecond the places stay empty; at the announced time all of them are
        // filled.
        server.Clock.MoveTo(stand.NextAutoRefreshAt - 1);
        Assert.All((await player.Ask(StoreApi.Display, shop)).Stocks!, stock => Assert.Equal(0, stock.GoodsAmount));
        server.Clock.MoveTo(stand.NextAutoRefreshAt);
        Assert.All((await player.Ask(StoreApi.Display, shop)).Stocks!, stock => Assert.NotEqual(0, stock.GoodsAmount));
    }

    [Fact]
    public async Task Shelves_show_first_whom_the_player_lacks_and_what_is_needed()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        var tables = server.Tables;
        List<int> heroes = GoodsOf(RewardType.Hero), helpers = GoodsOf(RewardType.Helper);
        (int lastHero, int lastHelper) = (heroes[1], helpers[1]);
        // The player gets each hero and helper on sale but one, and 100 of each stone. What is
        // still lacking is then known exactly: one hero and one helper.
        player.Arrange(inside => inside.Grant(TransactionReason.Test, [.. heroes.Where(id => id != lastHero).Select(static id => Goods.Hero(id)),
            .. helpers.Where(id => id != lastHelper).Select(static id => Goods.Helper(id)), Goods.Item(FernsStone, 100),
            .. tables.ConsumableBoxRepository.Get(AnyStone).Select(static stone => Goods.Item(stone.RewardId, 100))]));

        // Each round is a week, although the counter is called day, because the Mileage stand
        // changes only on Mondays. Ten fillings make it unlikely that the wanted goods are there
        // by chance.
        for (int day = 0; day < 10; day++)
        {
            Assert.Contains((await player.Ask(StoreApi.Display, ShopType.Mileage)).Stocks!, stock => stock.GoodsCurrencyId == lastHero);
            List<int> guild = (await player.Ask(StoreApi.Display, ShopType.Guild)).Stocks!.ConvertAll(static stock => stock.GoodsCurrencyId);
            Assert.Contains(lastHelper, guild);
            Assert.DoesNotContain(FernsStone, guild);
            // AnyStone is left out because the player owns 100 of each stone it can bring.
            Assert.DoesNotContain((await player.Ask(StoreApi.Display, ShopType.Normal)).Stocks!, static stock => stock.GoodsCurrencyId == AnyStone);
            server.Clock.Advance(TimeSpan.FromDays(7));
        }

        // Takes the ids from the shop's product table, so the test follows the data when goods are
        // added.
        List<int> GoodsOf(RewardType type) => [.. tables.ShopProductRepository.GetValues().Where(product => product.GoodsType == type).Select(static product => product.GoodsId)];
    }

    [Fact]
    public async Task Boosts_on_display_are_those_that_a_helper_can_carry()
    {
        const int Button = 1;
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Helper(Button)));
        // Goes from the helper's boosts to the items that stand for them, since a stand lists
        // items and not boosts.
        int[] carried = [.. server.Tables.HelperRepository.GetOrThrow(Button).Boosts.Select(boost => server.Tables.BoostRepository.GetOrThrow(boost.Id).ItemId)];
        // The clock moves on in the loop's own step, after each check, so five different daily
        // stands are looked at.
        for (int day = 0; day < 5; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
            Assert.Contains((await player.Ask(StoreApi.Display, ShopType.Normal)).Stocks!, stock => carried.Contains(stock.GoodsCurrencyId));
    }

    [Fact]
    public async Task Only_what_the_player_was_shown_and_can_pay_is_sold()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        DisplayStand stand = await player.Ask(StoreApi.Display, ShopType.Guild);
        int goods = stand.Stocks![0].GoodsCurrencyId;

        // The player was granted no guild currency, so the right goods in the right slot fail only
        // for want of payment.
        await Buying(QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT, goods, 1);
        // The goods must be in the very slot that is named: slot 2 holds something else, and -1 is
        // no slot at all.
        await Buying(QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_PRODUCT_DATA, goods, 2);
        await Buying(QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_PRODUCT_DATA, goods, -1);
        // The stand has run out and the player has not asked for the new one, so buying by the old
        // view is refused before the price matters.
        server.Clock.MoveTo(stand.NextAutoRefreshAt);
        await Buying(QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME, goods, 1);

        Task Buying(int code, int goodsId, int slot) => player.Refused(code, StoreApi.PurchaseStock, new PurchaseRequest(), ShopType.Guild, goodsId, slot);
    }

    [Fact]
    public async Task Renewals_grow_dearer_and_run_out_for_the_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 1000)));

        // The goods of a new day cost nothing, even for somebody who still saw the old ones when asking for others.
        foreach (int price in new[] { 0, 30, 60, 100 })
            Assert.Equal(price, (await player.Send(StoreApi.Refresh, new RefreshRequest(), ShopType.League)).Consumes!.Sum(paid => paid.Amount));
        // The four renewals cost 190 of the 1000 diamonds, so the fifth is refused for its number
        // and not for its price.
        await player.Refused(QvErrorCode.ECS_STORE_RENEW_COUNT_EXCEED, StoreApi.Refresh, new RefreshRequest(), ShopType.League);

        server.Clock.Advance(TimeSpan.FromDays(1));
        // The first request of a day is free and leaves the count at 0, so it does not use up one
        // of the paid renewals.
        Assert.Equal(0, (await player.Send(StoreApi.Refresh, new RefreshRequest(), ShopType.League)).DisplayStand!.RenewCount);
    }

    [Fact]
    public async Task Who_pays_for_other_goods_sees_others()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 1000)));
        // The player looks at the stand first, so the renewal that follows replaces goods already
        // seen that day.
        List<Stock> refused = (await player.Ask(StoreApi.Display, ShopType.Normal)).Stocks!;
        List<Stock> others = (await player.Send(StoreApi.Refresh, new RefreshRequest(), ShopType.Normal)).DisplayStand!.Stocks!;

        // The first place has one product only.
        Assert.Equal(refused[0].ProductId, Assert.Single(others.Select(static stock => stock.ProductId).Intersect(refused.Select(static stock => stock.ProductId))));
    }
}
