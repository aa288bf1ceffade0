using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The floors of the challenge tower.</summary>
public sealed class TowerRepository : QvDictRepository<TowerData, int>
{
    private List<TowerData> _towerDatas = [];

    public override string TableFileName => "tower_data";

    protected override int KeySelector(TowerData row) => row.Id;

    /// <summary>All floors, from the lowest.</summary>
    public IReadOnlyList<TowerData> GetTowerDatas() => _towerDatas;

    public TowerData? GetFirstData() => _towerDatas.FirstOrDefault();

    public TowerData? GetLastData() => _towerDatas.LastOrDefault();

    protected override void Postprocess(IReadOnlyList<TowerData> loaded)
    {
        base.Postprocess(loaded);
        _towerDatas = [.. Rows.OrderBy(floor => floor.Id)];
    }
}
