using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>The real players' scores in one season, stored under its number. Of equal scores the older stands first.</summary>
internal sealed class AdventScores
{
    public List<Entry> Entries { get; set; } = [];

    /// <summary>A player's best march, and the points of all their marches.</summary>
    public sealed record Entry(long UserId, long Best, long SeasonPoints, long ClearTimeMs, List<AdventRankingDeck> Decks);
}
