using Game.Shell;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>What the bag holds to fill up from: single points of energy, snacks, loaves for the whole troop, and pouches of other money.</content>
public sealed partial class ApDataManager
{
    /// <summary>All that gives this kind, the richest first.</summary>
    public static List<ApRefill> GetRefills(int currencyId)
    {
        var items = GameService.Instance.MetaTableManager.ItemRepository;
        return
        [
            .. GameService.Instance.DataManager.Inventory.GetItems()
                .Where(stack => stack.Count > 0 && IsRefill(items.Get(stack.ItemMetaId)))
                .Select(stack => new ApRefill(stack, items.GetOrThrow(stack.ItemMetaId).Value))
                .OrderByDescending(static refill => refill.Points),
        ];

        bool IsRefill(ItemData? item) => item is { ConsumeType: ConsumeType.GetApCurrency or ConsumeType.GetCurrency } && item.GetCurrencyId == currencyId;
    }

    /// <summary>What the player is shown as the way to more out of the bag, and how many there are: the richest refill, or the usual one when there is none.</summary>
    public static (int ItemId, long Count) GetBestRefill(int apCurrencyId) => GetRefills(apCurrencyId) is [var best, ..]
        ? (best.Stack.ItemMetaId, best.Stack.Count)
        : (GameService.Instance.MetaTableManager.ApCurrencyRepository.Get(apCurrencyId)?.ItemId ?? 0, 0);
}
