using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The prices of extra battles in the league war.</summary>
public sealed class LeagueWarAddChanceRepository : QvDictRepository<LeagueWarAddChanceData, int>
{
    public override string TableFileName => "league_war_addchance_data";

    protected override int KeySelector(LeagueWarAddChanceData row) => row.AddChanceCount;
}
