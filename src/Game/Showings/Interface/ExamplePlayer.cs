using Game.Data;
using Game.Shell;
using QvApiModels.Inventory;

namespace Game.Showings.Interface;

/// <summary>Somebody who has played for a week.</summary>
internal static class ExamplePlayer
{
    public static void Fill(GameService game)
    {
        var inventory = game.DataManager.Inventory;
        inventory.SetInventoryCurrencies([
            Money(InventoryDataManager.GoldId, 125400), Money(InventoryDataManager.FreeDiaId, 1280), Money(InventoryDataManager.MileageId, 40),
        ]);
        int slot = 0;
        inventory.SetInventoryItems([.. game.MetaTableManager.ItemRepository.ItemDatas
            .Where(static item => item.IsDisplayInventory)
            .Select(item => new ListResponse.InventoryItem { Id = ++slot, ItemMetaId = item.Id, Count = (slot * 7 % 40) + 1 })]);
    }

    private static CurrencyResponse.InventoryCurrency Money(int id, long count) => new() { Id = id, CurrencyId = id, Count = count };
}
