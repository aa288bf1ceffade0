using Game.Shell;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>Energy in the bag: single points, snacks, and loaves for the whole troop.</content>
public sealed partial class ApDataManager
{
    /// <summary>All that gives this kind, the richest first.</summary>
    public static List<ApRefill> GetRefills(int apCurrencyId)
    {
        var items = GameService.Instance.MetaTableManager.ItemRepository;
        return
        [
            .. GameService.Instance.DataManager.Inventory.GetItems()
                .Where(stack => stack.Count > 0 && items.Get(stack.ItemMetaId) is { ConsumeType: ConsumeType.GetApCurrency } row && row.GetCurrencyId == apCurrencyId)
                .Select(stack => new ApRefill(stack, items.GetOrThrow(stack.ItemMetaId).Value))
                .OrderByDescending(static refill => refill.Points),
        ];
    }

    /// <summary>What the player is shown as the way to more out of the bag, and how many there are: the richest refill, or the usual one when there is none.</summary>
    public static (int ItemId, long Count) GetBestRefill(int apCurrencyId) => GetRefills(apCurrencyId) is [var best, ..]
        ? (best.Stack.ItemMetaId, best.Stack.Count)
        : (GameService.Instance.MetaTableManager.ApCurrencyRepository.Get(apCurrencyId)?.ItemId ?? 0, 0);
}
