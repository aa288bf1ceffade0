using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the tower ranks earn.</summary>
public sealed class TowerRankingRewardRepository : QvDictRepository<TowerRankingRewardData, int>
{
    public override string TableFileName => "tower_ranking_reward_data";

    protected override int KeySelector(TowerRankingRewardData row) => row.Id;
}
