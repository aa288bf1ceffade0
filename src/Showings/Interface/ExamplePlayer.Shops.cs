/*
 * Stocks the normal shop, the season pass with its daily missions, and the package shop. FillShops
 * is the step that Fill runs, and it begins with FillPackages. SellEventPass is called apart from
 * it: it announces the event and then runs FillPackages again. Times are Unix milliseconds taken
 * from the clock at each call.
 */
using Game.Shell;
using QvApiModels.Common;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QvApiModels.Mission;
using QvApiModels.Store;

namespace Showings.Interface;

/// <content>What the shops have.</content>
internal static partial class ExamplePlayer
{
    private static void FillShops(GameService game)
    {
        FillPackages(game);
        // The stock goes round these three currencies by its index, and the price follows: the
        // first asks 1800 a step, the other two 60. Slot 1 costs 1800, slot 2 costs 120 and slot 4
        // costs 7200.
        int[] money = [9100000, 9100019, 9100011];
        // Every fourth displayable item is taken, up to twelve. The fourth stock has an amount of
        // 0; the others have 1 to 20, such as 15 for the third.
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

    /// <summary>An event's pass is on sale only while that event runs.</summary>
    public static void SellEventPass(GameService game)
    {
        // The row must exist, as the null check is waived. The enum is written with its full name
        // because the API models have an EventType too, and the row's value is cast to that one
        // below.
        var row = game.MetaTableManager.EventRepository.GetEventData(QvMetaTable.Defines.EventType.EventSeasonPass)!;
        game.DataManager.Event.OnResEventInfo(new EventInfoResponse
        {
            EventInfo = [new EventInfo { MetaId = row.Id, EventType = (EventType)row.EventType, OrderNum = row.OrderNum, GroupNum = row.GroupNum, EndAt = DateTimeOffset.UtcNow.AddDays(4).ToUnixTimeMilliseconds() }],
        });
        // Comes after the event info, so the packages are set again with the event already known
        // to its manager.
        FillPackages(game);
    }

    private static void FillPackages(GameService game)
    {
        long now = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        var season = game.MetaTableManager.SeasonPassRepository.GetValues()[0];
        // The player stands at step 3, and the rewards of steps 1 and 2 are taken. A season
        // without reward rows gives an empty dictionary. The keys can't clash, since the steps are
        // counted from 1.
        game.DataManager.Mission.SetSeasonPassInfo(new GetSeasonPassResponse
        {
            AvailSeasonPass = true,
            MetaId = season.Id,
            EndAt = now + (12L * Day),
            SeasonStep = 3,
            SeasonPoint = 340,
            MaxSeasonPoint = 3000,
            RepeatPoint = 40,
            SeasonPointRewards = (game.MetaTableManager.QuestPointRewardCustomRepository.GetSesaonPassQuestPointRewards(season.Id) ?? []).Take(12).Select((row, i) => new SeasonPointReward
            {
                MetaId = row.Id,
                SeasonStep = i + 1,
                HasRewarded = i < 2,
                FreeReward = StepReward(game, row.FreeRewardId),
                PassReward = StepReward(game, row.SeasonPassRewardId),
            }).ToDictionary(static reward => reward.SeasonStep),
        });
        // Missions 1, 3 and 5 have reached their goal and the others stand at 0. Only mission 3
        // has its reward taken, which leaves two finished ones to claim. All end in eight hours.
        game.DataManager.Mission.SetSeasonPassDailyMissions([.. game.MetaTableManager.QuestRepository.GetValues().Where(static quest => quest.QuestPointAmount > 0).Take(6).Select((quest, i) => new Mission
        {
            Id = i + 1,
            MetaId = quest.Id,
            ObjectValue = quest.QuestObjectValue,
            AccCount = i % 2 == 0 ? quest.QuestObjectValue : 0,
            HasRewarded = i == 2,
            SeasonPoint = quest.QuestPointAmount,
            EndAt = now + (Day / 3),
            Rewards = [new RewardItem { Type = TransactionItemType.Currency, MetaId = 9100000, Amount = 2000 }],
        })]);
        // Every package is on sale from a day ago until two days ahead. Only 1002 and 1025 count
        // as bought once.
        game.DataManager.Packageshop.SetDisplayStand(new PackageListResponse
        {
            Packages = [.. game.MetaTableManager.PackageShopRepository.GetValues().Select(row => new PackageDisplayStand
            {
                Id = row.Id,
                StartDate = now - Day,
                EndDate = now + (2 * Day),
                PurchaseCount = row.Id is 1002 or 1025 ? 1 : 0,
            })],
        });
        game.DataManager.Packageshop.SetExpiresInfo(new PackageExpiryResponse { PackageExpiries = [new PackageExpiry { ShopId = 1014, ExpiryAt = now + (12 * Day) }] });
    }

    /// <summary>A step of the pass gives one thing.</summary>
    private static RewardItem StepReward(GameService game, int rewardId)
    {
        // Only the first element of the reward counts. An unknown id or an empty reward throws
        // here, so both reward ids of a pass row must lead to something.
        var thing = game.MetaTableManager.RewardRepository.GetData(rewardId)!.Elements[0];
        // Anything that isn't a currency is passed on as an item.
        bool isMoney = thing.RewardType == QvMetaTable.Defines.RewardType.Currency;
        return new RewardItem { Type = isMoney ? TransactionItemType.Currency : TransactionItemType.Item, MetaId = thing.ItemId, Amount = thing.ItemCount };
    }
}
