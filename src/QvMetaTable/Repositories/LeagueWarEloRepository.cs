using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What wins and losses are worth.</summary>
public sealed class LeagueWarEloRepository : QvDictRepository<LeagueWarEloData, int>
{
    /// <summary>The row of each league. Of several the first counts.</summary>
    public IReadOnlyDictionary<LeagueType, LeagueWarEloData> LeagueTypeToData { get; private set; } = new Dictionary<LeagueType, LeagueWarEloData>();

    public override string TableFileName => "league_war_elo_data";

    protected override int KeySelector(LeagueWarEloData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<LeagueWarEloData> loaded)
    {
        base.Postprocess(loaded);
        LeagueTypeToData = loaded.DistinctBy(row => row.LeagueType).ToDictionary(row => row.LeagueType);
    }
}
