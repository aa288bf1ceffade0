using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The opponents that the league war makes up.</summary>
public sealed class LeagueWarBotRepository : QvDictRepository<LeagueWarBotData, int>
{
    public override string TableFileName => "league_war_bot_data";

    protected override int KeySelector(LeagueWarBotData row) => row.Id;
}
