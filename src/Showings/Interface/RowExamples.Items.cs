/*
 * Makes sample rows for inventory items, boxes, package choices, languages and duel fields, paired
 * with their UI paths. Most rows come from the item table, wrapped as rewards through Reward, and
 * the index picks which row is selected. Take and TakeLast accept a short table, so a path is
 * still returned, only with fewer rows.
 */
using Game.Data;
using Game.Ui.Rows;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Defines;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Showings.Interface;

/// <content>Things, and small choices.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Items()
    {
        var items = Tables.ItemRepository.GetValues();
        // The filter runs before Take, so the five rows are the first that may appear in the
        // inventory, not the first five of the table.
        yield return ("UI/Rows/Item/InventoryItemListItem",
            [.. items.Where(static row => row.IsDisplayInventory).Take(5).Select(static (row, i) => new InventoryItemListItem.InventoryItemListItemData(i, row.Id, i + 1, default, row, Kind.Item, i))]);
        // State alternates between the values 0 and 1, and the reward amount is the index, so the
        // first box holds zero.
        yield return ("UI/Rows/ConsumableBoxListItem",
            [.. items.Skip(3).Take(5).Select(static (row, i) => new ConsumableBoxListItem.ItemData(Reward(Kind.Item, row.Id, i), i, 10, i) { State = (ConsumableBoxListItem.State)(i % 2) })]);
        yield return ("UI/Rows/Item/CustomPackageItemListItem",
        [
            .. items.Take(5).Select(static (row, i) =>
                new CustomPackageItemListItem.CustomPackageItemListItemData(i, i, Reward(Kind.Item, row.Id, i), PackageshopDataManager.CustomPackageProductType.Choosable) { IsSelect = i == 1 }),
        ]);
        yield return ("UI/Rows/Item/InventoryItemSelectItem",
            [.. items.TakeLast(2).Select(static (row, i) => new InventoryItemSelectItem.SelectItemData { ListItemData = Reward(Kind.Item, row.Id, i), IsSelected = i == 1 })]);
        yield return ("UI/Rows/Item/LanguageSelectItem", [new LanguageSelectItem.ItemData(LocalizeType.ENG), new LanguageSelectItem.ItemData(LocalizeType.CHS)]);
        yield return ("UI/Rows/Item/DuelFieldTypeListItem",
        [
            .. Tables.FieldUnitStatRateRepository.GetValues().Take(2).Select(static (row, i) => new DuelFieldTypeListItem.DuelFieldTypeListItemData(row) { IsSelect = i == 1 }),
        ]);
    }
}
