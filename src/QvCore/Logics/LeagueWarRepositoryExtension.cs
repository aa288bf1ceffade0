using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using ServerLeagueType = QvApiModels.League.LeagueType;

namespace QvCore.Logics;

/// <summary>Finds leagues as the server names them.</summary>
public static class LeagueWarRepositoryExtension
{
    /// <summary>The row of a league, or null when the table has none.</summary>
    public static LeagueWarData? GetIdByType(this LeagueWarRepository repository, ServerLeagueType leagueType) =>
        // The tables have a "no league" before the first.
        repository.GetValues().FirstOrDefault(row => (int)row.LeagueType == (int)leagueType + 1);
}
