using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What cheering earns in the tournament.</summary>
public sealed class TopHonorTournamentCheerRewardRepository : QvDictRepository<TopHonorTournamentCheerRewardData, int>
{
    public override string TableFileName => "tophonor_tournament_cheer_reward_data";

    protected override int KeySelector(TopHonorTournamentCheerRewardData row) => row.Id;
}
