/*
 * Builds the stacks that the bag shows from the player's currencies and items, then filters and
 * sorts them. SetData refills _all, and UpdateFilterInventory derives InvnetoryItemListDatas from
 * it by the current tab. That result keeps the order of _all until UpdateItemSort runs, so sorting
 * has to follow a rebuild or a change of tab. Both lists hold the same stack objects, so a change
 * to a stack shows in both.
 */
using Game.Data;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Tables;
using SortType = Game.Data.SortDropdownDataManager.InvenSortType;
using Stack = Game.Ui.Rows.Items.InventoryItemListItem.InventoryItemListItemData;

namespace Game.Features.Bag;

/// <content>What is shown, and in which order.</content>
public sealed partial class InventoryContent
{
    /// <summary>Sorts what is shown, and remembers the choice. Things of a kind stay together, whichever way round.</summary>
    public void UpdateItemSort(int index, bool isDescending)
    {
        DataManager.SortDropdown.SetInvenSortType((SortType)index, true);
        DataManager.SortDropdown.SetInvenDescending(isDescending, true);
        var shown = InvnetoryItemListDatas.OrderBy(static stack => stack.Category);
        // The index is cast straight to the enum, so the dropdown's positions must match its
        // values. Other values leave category, then id.
        shown = (SortType)index switch
        {
            SortType.ReceiveTime => By(static stack => stack.CreateAt),
            SortType.Grade => By(static stack => stack.Grade),
            SortType.Count => By(static stack => stack.RewardItemData?.Amount ?? 0),
            _ => shown,
        };
        // Id breaks ties and stays ascending even when the chosen key descends. Index is then
        // rewritten to match the new positions.
        InvnetoryItemListDatas = [.. shown.ThenBy(static stack => stack.RewardItemData?.ItemData?.Id ?? 0)];
        for (int i = 0; i < InvnetoryItemListDatas.Count; i++) InvnetoryItemListDatas[i].Index = i;

        // Reads shown while it still holds the category order, so the key sorts only within a
        // category.
        IOrderedEnumerable<Stack> By<T>(Func<Stack, T> key) => isDescending ? shown.ThenByDescending(key) : shown.ThenBy(key);
    }

    private void SetData()
    {
        _all.Clear();
        var (items, currencies) = (MetaTableManager.ItemRepository, MetaTableManager.CurrencyRepository);
        // Currencies go before items, so AddToOtherPart searches only currency stacks and cannot
        // hit an item with an equal id.
        foreach (var money in DataManager.Inventory.GetCurrencies())
        {
            if (money.Count < 1 || currencies.Get(money.CurrencyId) is not { } currency || items.Get(currency.ItemId) is not { IsDisplayInventory: true } row) continue;
            if (!AddToOtherPart(currency, money.Count)) Add(money.Id, money.CurrencyId, money.Count, money.CreatedAt, row, RewardListItem.RewardType.Currency);
        }

        foreach (var item in DataManager.Inventory.GetItems())
            if (items.Get(item.ItemMetaId) is { IsDisplayInventory: true } row)
                Add(item.Id, item.ItemMetaId, item.Count, item.CreatedAt, row, RewardListItem.RewardType.Item);
        UpdateFilterInventory();
    }

    private void Add(long id, int metaId, long count, DateTime createdAt, ItemData row, RewardListItem.RewardType type) =>
        _all.Add(new Stack(id, metaId, Narrow(count), createdAt, row, type, _all.Count));

    /// <summary>Free and bought diamonds are one thing in the bag.</summary>
    private bool AddToOtherPart(CurrencyData currency, long count)
    {
        if (currency is not { FreeId: > 0, PaidId: > 0 }) return false;
        // Whichever half came first has the row, so both ids are tried. That row keeps its own id
        // and creation time.
        var other = _all.Find(stack => stack.MetaId == currency.FreeId) ?? _all.Find(stack => stack.MetaId == currency.PaidId);
        if (other?.RewardItemData is not { } shown) return false;
        shown.Amount = Narrow(shown.Amount + count);
        return true;
    }

    /// <summary>
    /// The All tab gets a copy, because SetData clears _all in place.
    /// </summary>
    private void UpdateFilterInventory() => InvnetoryItemListDatas = CurrentFilterType == FilterType.All ? [.. _all] : _all.FindAll(IsShown);

    /// <summary>Clothes lie with the heroes and with everything else.</summary>
    private bool IsShown(Stack stack) => CurrentFilterType switch
    {
        FilterType.Hero => stack.Category is >= SortItemCategory.SkillBook and <= SortItemCategory.Costume,
        FilterType.Boost => stack.Category == SortItemCategory.Boost,
        FilterType.Consume => stack.Category == SortItemCategory.Consume,
        _ => stack.Category is not (SortItemCategory.Consume or SortItemCategory.Boost or SortItemCategory.SkillBook or SortItemCategory.LegendPiece or SortItemCategory.SoulStone),
    };

    /// <summary>
    /// Caps instead of wrapping: 2,147,483,000 + 1,000 becomes 2,147,483,647.
    /// </summary>
    private static int Narrow(long count) => (int)Math.Min(count, int.MaxValue);
}
