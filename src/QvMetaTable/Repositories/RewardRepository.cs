using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rewards.</summary>
public sealed class RewardRepository : QvDictRepository<RewardData, int>
{
    public override string TableFileName => "reward_data";

    protected override int KeySelector(RewardData row) => row.Id;
}
