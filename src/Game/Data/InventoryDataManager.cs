using QvApiModels.Inventory;

namespace Game.Data;

/// <summary>What the player owns, and the one way in which answers of the server change it.</summary>
public sealed partial class InventoryDataManager : FeatureData
{
    public const int GoldId = 9100000;
    public const int UserExp = 9100002;
    public const int CashDiaId = 9100004;
    public const int FreeDiaId = 9100005;
    public const int LeagueCoinId = 9100008;
    public const int GuildCoinId = 9100009;
    public const int ExpeditionId = 9100011;

    /// <summary>Diamonds of both kinds. Nobody owns it as such.</summary>
    public const int CommonDiaId = 9100019;
    public const int MileageId = 9100020;

    private List<InventoryItem> _items = [];
    private List<InventoryCurrency> _currencies = [];

    public event Action? ChangedGoldAmount;
    public event Action? ChangedDiaAmount;

    /// <summary>Raised once, when an answer has changed money or items of any kind.</summary>
    public event Action? ChangedInventory;

    public void DoChangeGoldAction() => ChangedGoldAmount?.Invoke();

    public void DoChangeDiaAction() => ChangedDiaAmount?.Invoke();

    public void SetInventoryItems(List<ListResponse.InventoryItem>? items)
    {
        _items = (items ?? []).ConvertAll(static item => new InventoryItem(item));
        OnChanged();
    }

    public void SetInventoryCurrencies(List<CurrencyResponse.InventoryCurrency>? currencies)
    {
        _currencies = (currencies ?? []).ConvertAll(static currency => new InventoryCurrency(currency));
        DoChangeGoldAction();
        DoChangeDiaAction();
        OnChanged();
    }

    /// <summary>Asks the server how many the player has of an item.</summary>
    public void OnReqGetItemAsync(int itemMetaId) =>
        Network.Inventory.GetItemAsync(itemMetaId, item => UpdateItemAmount(item.Id, item.ItemMetaId, item.Count));

    public void OnReqCurrencyCountAsync(int currencyId, Action? done) => Network.Inventory.CurrencyCountAsync(currencyId, count =>
    {
        UpdateCurrencyAmount(currencyId, count);
        done?.Invoke();
    });

    public void UpdateItemAmount(long slotId, int metaId, long count)
    {
        if (GetInventoryItemById(slotId) is { } held) held.Count = Math.Max(count, 0);
        else if (count > 0) _items.Add(new InventoryItem { Id = slotId, ItemMetaId = metaId, Count = count });
        OnChanged();
    }

    public void UpdateCurrencyAmount(int currencyId, long count)
    {
        if (GetInventoryCurrencyByMetaId(currencyId) is { } held) held.Count = Math.Max(count, 0);
        else if (count > 0) _currencies.Add(new InventoryCurrency { Id = currencyId, CurrencyId = currencyId, Count = count });
        UpdateCurrencyActionEvent(currencyId);
        OnChanged();
    }

    private void OnChanged()
    {
        // Tickets for draws are currencies and items, and so is what heroes grow on.
        Managers.Badge.SetData(BadgeDataManager.Category.Tavern);
        Managers.Badge.SetData(BadgeDataManager.Category.Hero);
        ChangedInventory?.Invoke();
    }

    private void UpdateCurrencyActionEvent(int currencyId)
    {
        if (currencyId is CashDiaId or FreeDiaId) DoChangeDiaAction();
        else if (currencyId == GoldId) DoChangeGoldAction();
    }
}
