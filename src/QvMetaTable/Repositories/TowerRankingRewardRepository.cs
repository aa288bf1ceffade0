using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the tower ranks earn.</summary>
public sealed class TowerRankingRewardRepository : QvDictRepository<TowerRankingRewardData, int>
{
    private List<TowerRankingRewardData> _towerRankingRewardDatas = [];

    public override string TableFileName => "tower_ranking_reward_data";

    protected override int KeySelector(TowerRankingRewardData row) => row.Id;

    /// <summary>All bands, in the order of their ids. The first that holds a rank counts.</summary>
    public IReadOnlyList<TowerRankingRewardData> GetDatas() => _towerRankingRewardDatas;

    protected override void Postprocess(IReadOnlyList<TowerRankingRewardData> loaded)
    {
        base.Postprocess(loaded);
        _towerRankingRewardDatas = [.. Rows.OrderBy(band => band.Id)];
    }
}
