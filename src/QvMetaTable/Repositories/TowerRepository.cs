using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The floors of the challenge tower.</summary>
public sealed class TowerRepository : QvDictRepository<TowerData, int>
{
    public override string TableFileName => "tower_data";

    protected override int KeySelector(TowerData row) => row.Id;
}
