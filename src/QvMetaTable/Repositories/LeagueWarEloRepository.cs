using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What wins and losses are worth.</summary>
public sealed class LeagueWarEloRepository : QvDictRepository<LeagueWarEloData, int>
{
    public override string TableFileName => "league_war_elo_data";

    protected override int KeySelector(LeagueWarEloData row) => row.Id;
}
