using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The kinds of action points.</summary>
public sealed class ApCurrencyRepository : QvDictRepository<ApCurrencyData, int>
{
    public override string TableFileName => "ap_currency_data";

    protected override int KeySelector(ApCurrencyData row) => row.Id;
}
