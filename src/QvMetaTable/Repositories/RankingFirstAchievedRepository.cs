using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rewards for being first.</summary>
public sealed class RankingFirstAchievedRepository : QvDictRepository<RankingFirstAchievedData, int>
{
    public override string TableFileName => "ranking_first_achieved_data";

    protected override int KeySelector(RankingFirstAchievedData row) => row.Id;
}
