using Game.Data;
using QvApiModels.Common;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

/// <summary>What the player owns, and what answers do to it.</summary>
public sealed class PurseDataTest : DataTest
{
    private const int Gold = InventoryDataManager.GoldId, Ticket = 9100016, Potion = 9200011;

    private static InventoryDataManager Purse => Managers.Inventory;

    [Fact]
    public void A_list_is_applied_to_its_end_whatever_is_in_it()
    {
        int golds = 0, tavern = 0;
        Purse.ChangedGoldAmount += () => golds++;
        Managers.Badge.AddAction(BadgeDataManager.Category.Tavern, () => tavern++);
        Purse.UpdateReward(InventoryUpdateType.Acquires, [Currency(Gold, 50), new() { Type = (TransactionItemType)99 }, Currency(Ticket, 1), Item(1, 2), Item(1, 3), Item(2, 4)]);
        Assert.Equal((50, 1, 1, 1), (Purse.Gold, Purse.GetInventoryCurrencyByMetaId(Ticket)!.Count, golds, tavern));
        Assert.Equal((5, 2), (Purse.GetItemAmount(Potion), Purse.GetItems().Count));

        Purse.UpdateReward(InventoryUpdateType.Consume, [Currency(Gold, 50), Item(1, 5), Item(9, 1), Currency(Ticket, 0)]);
        Assert.Equal((0, 4, 2), (Purse.Gold, Purse.GetItemAmount(Potion), golds));
        Purse.UpdateReward(InventoryUpdateType.Acquires, (List<RewardItem>?)null);
    }

    [Fact]
    public void Diamonds_of_both_kinds_pay_the_same_price()
    {
        int changes = 0;
        Purse.ChangedDiaAmount += () => changes++;
        Purse.UpdateReward(InventoryUpdateType.Acquires, [Currency(InventoryDataManager.CashDiaId, 30), Currency(InventoryDataManager.FreeDiaId, 12)]);
        Assert.Equal((42, 42, 2), (Purse.Dia, Purse.GetCurrencyAmount(InventoryDataManager.CommonDiaId), changes));
        Assert.True(Purse.HasEnoughPrice(RewardType.Currency, InventoryDataManager.CommonDiaId, 42));
        Purse.UpdateReward(InventoryUpdateType.Consume, Currency(InventoryDataManager.CashDiaId, 30));
        Assert.Equal((12, 3), (Purse.Dia, changes));
    }

    [Fact]
    public void The_server_may_say_that_nothing_is_left()
    {
        Purse.UpdateReward(InventoryUpdateType.Acquires, [Currency(Gold, 5), Item(1, 5)]);
        Purse.UpdateCurrencyAmount(Gold, 0);
        Purse.UpdateItemAmount(1, Potion, 0);
        Purse.UpdateItemAmount(2, Potion, 0);
        Assert.Equal((0, 0, 1), (Purse.Gold, Purse.GetItemAmount(Potion), Purse.GetItems().Count));
    }

    [Theory]
    [InlineData(RewardType.Undefined, 5, 0, true)]
    [InlineData(RewardType.Undefined, 5, 1, false)]
    [InlineData(RewardType.Item, 0, 0, false)]
    public void Odd_prices(RewardType type, int id, int amount, bool isEnough) => Assert.Equal(isEnough, Purse.HasEnoughPrice(type, id, amount));

    private static RewardItem Currency(int id, long amount) => new() { Type = TransactionItemType.Currency, MetaId = id, Amount = amount };

    private static RewardItem Item(long slot, long amount) => new() { Type = TransactionItemType.Item, MetaId = Potion, SlotId = slot, Amount = amount };
}
