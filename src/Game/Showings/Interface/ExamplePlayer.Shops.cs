using Game.Shell;
using QvApiModels.Common;
using QvApiModels.Store;

namespace Game.Showings.Interface;

/// <content>What the shops have.</content>
internal static partial class ExamplePlayer
{
    private static void FillShops(GameService game)
    {
        int[] money = [9100000, 9100019, 9100011];
        game.DataManager.Shop.SetDisplayStand(new DisplayStand
        {
            ShopType = ShopType.Normal,
            NextAutoRefreshAt = DateTimeOffset.UtcNow.AddHours(5).ToUnixTimeMilliseconds(),
            Stocks = [.. game.MetaTableManager.ItemRepository.ItemDatas.Where(static item => item.IsDisplayInventory).Where(static (_, i) => i % 4 == 0).Take(12).Select((item, i) => new Stock
            {
                ProductSlot = i + 1,
                StockType = TransactionItemType.Item,
                GoodsCurrencyId = item.Id,
                GoodsAmount = i == 3 ? 0 : (i * 7 % 20) + 1,
                CurrencyId = money[i % money.Length],
                CurrenyAmount = (i % money.Length == 0 ? 1800 : 60) * (i + 1),
            })],
        });
    }
}
