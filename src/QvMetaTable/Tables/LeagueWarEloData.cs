/*
 * Holds the rating figures of one league, with wins and losses each having a whole-number point, a
 * float rate and a minimum, and wins two further point columns.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>What wins and losses are worth in a league.</summary>
[CsvObject]
public sealed class LeagueWarEloData
{
    public int Id { get; init; }
    public LeagueType LeagueType { get; init; }
    public int WinPoint { get; init; }
    public float WinRate { get; init; }
    public int MinWinPoint { get; init; }
    public int WinTwoPoint { get; init; }
    public int WinThreePoint { get; init; }
    public int LosePoint { get; init; }
    public float LoseRate { get; init; }
    public int MinLosePoint { get; init; }
}
