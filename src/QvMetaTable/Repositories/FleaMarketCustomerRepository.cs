/*
 * Serves the customer rows by id and derives two views from them as they load: the public
 * customers and the hero ids that customers refer to. Postprocess fills both, so they are empty
 * until it has run.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The customers of the flea market.</summary>
public sealed class FleaMarketCustomerRepository : QvDictRepository<FleaMarketCustomerData, int>
{
    private readonly List<int> _referenceHeroIds = [];
    private List<FleaMarketCustomerData> _publicDatas = [];

    public override string TableFileName => "flea_market_customer_data";

    protected override int KeySelector(FleaMarketCustomerData row) => row.Id;

    public List<FleaMarketCustomerData> GetDatas() => [.. GetValues()];

    /// <summary>The customers who are no heroes.</summary>
    public IReadOnlyList<FleaMarketCustomerData> GetPublicDatas() => _publicDatas;

    /// <summary>The heroes who come as customers, each once.</summary>
    public IReadOnlyList<int> GetReferenceHeroIds() => _referenceHeroIds;

    protected override void Postprocess(IReadOnlyList<FleaMarketCustomerData> loaded)
    {
        base.Postprocess(loaded);
        // Built from the loaded rows alone, so each load replaces the list.
        _publicDatas = [.. loaded.Where(customer => customer.CustomerType is CustomerType.PublicCommon or CustomerType.PublicVip)];
        // Adds to the ids already held. Except also drops repeats within the load: 0, 7, 7 adds a
        // single 7.
        _referenceHeroIds.AddRange(loaded.Select(customer => customer.ReferenceHeroId).Where(id => id >= 1).Except(_referenceHeroIds));
    }
}
