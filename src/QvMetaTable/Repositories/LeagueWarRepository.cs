using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The leagues.</summary>
public sealed class LeagueWarRepository : QvDictRepository<LeagueWarData, int>
{
    public override string TableFileName => "league_war_data";

    protected override int KeySelector(LeagueWarData row) => row.Id;
}
