using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>How much the player has of something.</content>
public sealed partial class InventoryDataManager
{
    private static readonly int[] TavernTickets = [9100016, 9100017, 9100010];

    public long Gold => CountOf(GoldId);

    public long Dia => CountOf(CashDiaId) + CountOf(FreeDiaId);

    public long Mileage => CountOf(MileageId);

    public static bool IsDiaId(int currencyId) => currencyId is CashDiaId or FreeDiaId or CommonDiaId;

    public IReadOnlyList<InventoryItem> GetItems() => _items;

    public IReadOnlyList<InventoryCurrency> GetCurrencies() => _currencies;

    public InventoryItem? GetInventoryItemById(long slotId) => _items.Find(item => item.Id == slotId);

    public InventoryItem? GetInventoryItemByMetaId(int metaId) => _items.Find(item => item.ItemMetaId == metaId);

    public InventoryItem? GetInventoryItemByType(int type) => _items.Find(item => item.ItemType == type);

    public InventoryCurrency? GetInventoryCurrencyById(long slotId) => _currencies.Find(currency => currency.Id == slotId);

    public InventoryCurrency? GetInventoryCurrencyByMetaId(int metaId) => _currencies.Find(currency => currency.CurrencyId == metaId);

    public long GetCashDiamondAmount() => CountOf(CashDiaId);

    public long GetFreeDiamondAmount() => CountOf(FreeDiaId);

    /// <summary>Of several stacks the first counts: a request can only name one.</summary>
    public long GetItemAmount(int itemMetaId) => GetInventoryItemByMetaId(itemMetaId) is { } item ? item.Count : 0;

    /// <summary>A currency with a free and a paid part is the sum of both.</summary>
    public long GetCurrencyAmount(int currencyId)
    {
        if (IsDiaId(currencyId)) return Dia;
        return Tables.CurrencyRepository.Get(currencyId) switch
        {
            null => 0,
            { FreeId: > 0, PaidId: > 0 } row => CountOf(row.FreeId) + CountOf(row.PaidId),
            _ => CountOf(currencyId),
        };
    }

    public bool HasEnoughCurrency(int currencyId, int needAmount) => currencyId != 0 && GetCurrencyAmount(currencyId) >= needAmount;

    /// <summary>Whether tickets of one kind are enough for so many draws.</summary>
    public bool HasTavernTicket(int count) => Array.Exists(TavernTickets, ticket => GetCurrencyAmount(ticket) >= count);

    public long GetAmount(RewardType priceType, int priceId) => priceId <= 0 ? 0 : priceType switch
    {
        RewardType.Item => GetItemAmount(priceId),
        RewardType.Currency => GetCurrencyAmount(priceId),
        _ => 0,
    };

    public bool HasEnoughPrice(RewardType priceType, int priceId, long priceAmount) => priceId > 0 && GetAmount(priceType, priceId) >= priceAmount;

    /// <summary>How many the player has of what a reward shows. Of a hero, the soul stones that went into promotions count too.</summary>
    public long GetHasItemCount(TransactionItemType type, int id) => type switch
    {
        TransactionItemType.Item => GetItemAmount(id),
        TransactionItemType.Currency => GetCurrencyAmount(id),
        TransactionItemType.Hero => CountCopies(id),
        TransactionItemType.Helper => Managers.Helper.ContainsHelper(id) ? 1 : 0,
        _ => 0,
    };

    /// <summary>The same by how a reward is shown. Stones, boosts, marks and pieces lie in the bag.</summary>
    public long GetHasItemCount(RewardListItem.RewardType rewardType, int id) => GetHasItemCount(
        rewardType switch
        {
            RewardListItem.RewardType.Currency => TransactionItemType.Currency,
            RewardListItem.RewardType.Hero => TransactionItemType.Hero,
            RewardListItem.RewardType.HeroCostume => TransactionItemType.HeroCostume,
            RewardListItem.RewardType.HelperPortrait => TransactionItemType.Helper,
            RewardListItem.RewardType.QuestPoint => TransactionItemType.Undefined,
            _ => TransactionItemType.Item,
        },
        id);

    private long CountCopies(int unitId)
    {
        if (!Managers.Hero.ContainsUnitMetaId(unitId)) return 0;
        return Tables.UnitRepository.Get(unitId) is { BirthGrade: not BirthGrade.Star6 } unit
            ? GetItemAmount(unit.SoulStoneId) + Managers.Hero.GetHeroAccumulateCount(unitId) + 1
            : 1;
    }

    private long CountOf(int currencyId) => GetInventoryCurrencyByMetaId(currencyId) is { } currency ? currency.Count : 0;
}
