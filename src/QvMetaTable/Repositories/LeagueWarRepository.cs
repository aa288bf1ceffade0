/*
 * Serves the league rows by Id and, through a second index that Postprocess builds, by league
 * type. The index is empty until a load has run.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The leagues.</summary>
public sealed class LeagueWarRepository : QvDictRepository<LeagueWarData, int>
{
    /// <summary>The row of each league. Of several the first counts.</summary>
    public IReadOnlyDictionary<LeagueType, LeagueWarData> LeagueTypeToData { get; private set; } = new Dictionary<LeagueType, LeagueWarData>();

    public override string TableFileName => "league_war_data";

    protected override int KeySelector(LeagueWarData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<LeagueWarData> loaded)
    {
        base.Postprocess(loaded);
        // DistinctBy must come first, since ToDictionary throws on a repeated key. The new
        // dictionary replaces the old one whole.
        LeagueTypeToData = loaded.DistinctBy(row => row.LeagueType).ToDictionary(row => row.LeagueType);
    }
}
