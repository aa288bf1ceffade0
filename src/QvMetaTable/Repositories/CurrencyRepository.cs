using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The currencies.</summary>
public sealed class CurrencyRepository : QvDictRepository<CurrencyData, int>
{
    public override string TableFileName => "currency_data";

    protected override int KeySelector(CurrencyData row) => row.Id;
}
