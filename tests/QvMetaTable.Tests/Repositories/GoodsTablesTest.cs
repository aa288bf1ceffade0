/*
 * Checks lookups over rewards, boxes, packages, items and currencies. A test hands replacement CSV
 * text to SmallWorld.Load, gets back a loaded service and reads the repositories off it. The rows
 * are deliberately unsorted, duplicated or cut short, so the expected ids pin down order and
 * precedence as well as selection. No state passes between the tests, because each loads a service
 * of its own.
 */
using QvMetaTable.Defines;

namespace QvMetaTable.Tests.Repositories;

public class GoodsTablesTest
{
    [Fact]
    public async Task A_reward_is_its_filled_entries()
    {
        // Slot 2 has id 0 and drops out although its count is 3, while slot 10 stays with count
        // -1. MainReward holds a slot number: 10 marks the Hero entry, even though it is only the
        // second one left.
        MetaTableService service = await SmallWorld.Load((
            "reward_data",
            "Id,MainReward,RewardType1,RewardId1,RewardCount1,RewardType2,RewardId2,RewardCount2,RewardType10,RewardId10,RewardCount10\n"
            + "5,10,Item,1,2,Currency,0,3,Hero,4,-1\n6,0,Item,1,1"));
        var rewards = service.RewardRepository;

        Assert.Equal(
            [(RewardType.Item, 1, 2, false), (RewardType.Hero, 4, -1, true)],
            rewards.GetData(5)!.Elements.Select(entry => (entry.RewardType, entry.ItemId, entry.ItemCount, entry.IsMainReward)));
        // The result follows the ids asked for: 5 comes twice, and the unknown 99 is skipped
        // rather than returned as null.
        Assert.Equal([5, 6, 5], rewards.GetDatas([5, 99, 6, 5]).Select(reward => reward.Id));
        Assert.Null(rewards.GetData(99));
    }

    [Fact]
    public async Task A_box_has_its_entries_in_their_places()
    {
        // RewardNum is the place in the box, so file order 3, 1, 2 must come out as 10, 20, 30.
        MetaTableService service = await SmallWorld.Load(
            ("consumable_box_data", "Id,RewardNum,RandomPickCount,RewardId\n1,3,0,30\n1,1,2,10\n2,1,0,40\n1,2,0,20"),
            ("consumable_select_data", "Id,RewardNum,SelectNum\n1,2,5\n1,1,3"));
        var boxes = service.ConsumableBoxRepository;

        Assert.Equal([10, 20, 30], boxes.Get(1).Select(entry => entry.RewardId));
        Assert.Equal((2, 20), (boxes.GetRandomPickCount(1), boxes.Get(1, 2)!.RewardId));
        Assert.Null(boxes.Get(1, 4));
        // An unknown box throws, whereas an unknown place in a known box gives null.
        Assert.Throws<KeyNotFoundException>(() => boxes.Get(9, 1));
        Assert.Equal(3, service.ConsumableSelectRepository.GetSelectNum(1));
    }

    [Fact]
    public async Task Packages_are_found_by_level_and_by_store()
    {
        MetaTableService service = await SmallWorld.Load(
            ("package_shop_data", "Id,AppearCondition,AppearConditionValue,GooglePlay,AppStore\n1,UserLevel,12,a,\n2,UserLevel,10,a,b\n3,HeroAcquire,11,,\n4,UserLevel,10,,"),
            ("package_product_data", "Id,ProductListId,ProductNum,OrderNum\n1,5,1,2\n2,5,1,1\n3,5,2,1"));
        var (shop, products) = (service.PackageShopRepository, service.PackageProductRepository);

        // Both ends of the range count. Package 3 has value 11 but another condition, so it stays
        // out.
        Assert.Equal([2, 4, 1], shop.GetUserLevelRangeDatas(10, 12).Select(package => package.Id));
        Assert.Empty(shop.GetUserLevelRangeDatas(12, 10));
        // Packages 1 and 2 share the key "a", and the later row wins.
        Assert.Equal((2, 2), (shop.GetDataByGooglePlayKey("a")!.Id, shop.GetDataByAppStoreKey("b")!.Id));
        Assert.Null(shop.GetDataByGooglePlayKey("A"));
        Assert.Null(shop.GetDataByOneStoreKey(""));
        Assert.Equal([2, 3, 1], products.GetSortByProductListId(5).Select(product => product.Id));
        // Here file order decides, not OrderNum: products 1 and 2 both have ProductNum 1, and 1 is
        // listed first.
        Assert.Equal(1, products.GetFirstDataByProductListId(5, 1)!.Id);
        Assert.Null(products.GetFirstDataByProductListId(6, 1));
    }

    [Fact]
    public async Task Items_show_currencies()
    {
        MetaTableService service = await SmallWorld.Load(
            ("item_data", "Id,ItemGrade\n7,Legend\n7,Star3"), ("currency_data", "Id,ItemId\n1,7\n2,7"));

        Assert.Equal((7, 0), (service.CurrencyRepository.GetItemId(2), service.CurrencyRepository.GetItemId(3)));
        Assert.Equal(1, service.CurrencyRepository.GetItemIdToCurrencyData(7)!.Id);
        // Item 7 has two rows: the later one gives the grade, yet ItemDatas keeps both.
        Assert.Equal(((int)ItemGrade.Star3, 0), (service.ItemRepository.GetItemGrade(7), service.ItemRepository.GetItemGrade(8)));
        Assert.Equal(2, service.ItemRepository.ItemDatas.Count);
    }
}
