using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What expeditions may bring.</summary>
public sealed class ExpeditionRewardRepository : QvRepository<ExpeditionRewardData>
{
    public override string TableFileName => "expedition_reward_data";
}
