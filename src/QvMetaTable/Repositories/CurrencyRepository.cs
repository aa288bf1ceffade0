using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The currencies.</summary>
public sealed class CurrencyRepository : QvDictRepository<CurrencyData, int>
{
    public override string TableFileName => "currency_data";

    protected override int KeySelector(CurrencyData row) => row.Id;

    /// <summary>The item that shows a currency, 0 when there is none.</summary>
    public int GetItemId(int metaId) => Get(metaId) is { } currency ? currency.ItemId : 0;

    /// <summary>The currency that this item shows.</summary>
    public CurrencyData? GetItemIdToCurrencyData(int itemId) => GetValues().FirstOrDefault(currency => currency.ItemId == itemId);
}
