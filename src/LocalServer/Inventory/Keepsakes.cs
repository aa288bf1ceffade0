using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace LocalServer.Inventory;

/// <summary>Soul stones and legend pieces are of use until their hero has had all promotions. What is too much is worth guest coins.</summary>
internal static class Keepsakes
{
    private const int SurplusMail = 2;

    /// <summary>How many more of it the player can use beside those in the bag; below 0 when too many lie there. Of other items nobody has enough.</summary>
    public static long Lacking(Player player, ItemData item)
    {
        if (HeroOf(player, item) is not { } unit) return long.MaxValue;
        int promotions = player.Heroes.FindByUnit(unit.Id)?.PromoteCount ?? 0;
        return Logics.Growth.GetPromotionStones(player.Call.Tables, unit, promotions) - player.Bag.Item(item.Id);
    }

    /// <summary>Whose soul stone or legend piece it is; null for other items.</summary>
    public static UnitData? HeroOf(Player player, ItemData item)
    {
        UnitRepository units = player.Call.Tables.UnitRepository;
        return item.Category switch
        {
            ItemCategory.SoulStone => units.GetBySoulStoneId(item.Id),
            ItemCategory.LegendPiece => units.GetByLegendPieceId(item.Id),
            _ => null,
        };
    }

    /// <summary>Changes what lies in the bag to no use, as it does in older saves or when the tables ask for less, and sends the coins by mail.</summary>
    public static void TurnInSurplus(Player player)
    {
        var surplus = new List<Goods>();
        long coins = 0;
        foreach ((int id, Stack stack) in player.Bag.ItemStacks)
        {
            if (stack.Count == 0 || player.Call.Tables.ItemRepository.Get(id) is not { Value: > 0 } item || Lacking(player, item) is not (< 0 and var lacking)) continue;
            surplus.Add(Goods.Item(id, -lacking));
            coins += -lacking * item.Value;
        }

        if (surplus.Count == 0) return;
        player.Pay(TransactionReason.InventoryExchange, surplus);
        player.Mail.Send(SurplusMail, Goods.Currency(Currencies.Mileage, coins));
    }
}
