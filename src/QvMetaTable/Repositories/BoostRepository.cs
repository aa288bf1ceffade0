using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The boosts of the helpers.</summary>
public sealed class BoostRepository : QvDictRepository<BoostData, int>
{
    public override string TableFileName => "boost_data";

    protected override int KeySelector(BoostData row) => row.Id;

    /// <summary>The boost that a use of this item gives.</summary>
    public BoostData? GetDataToItemId(int itemId) => GetValues().FirstOrDefault(boost => boost.ItemId == itemId);
}
