using LocalServer.Battles;
using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>What a player has of the advent.</summary>
internal sealed class AdventProgress
{
    /// <summary>Those that are not over yet. A new season begins anew.</summary>
    public List<SeasonProgress> Seasons { get; set; } = [];

    /// <summary>The season with which the stall for ancient coins was last restocked.</summary>
    public int RestockedSeason { get; set; }

    /// <summary>How often each product was bought there since.</summary>
    public Dictionary<int, int> CoinPurchases { get; set; } = [];

    /// <summary>The last troops for the fields, the latest first. Those sent against the boss must not push them aside.</summary>
    public List<Lineup> FieldDecks { get; set; } = [];

    /// <summary>The answer to the last field's result. The client repeats a result under a new transaction id, so it is known by its field.</summary>
    public FieldOutcome? LastField { get; set; }

    /// <summary>How a battle at a field ended.</summary>
    public sealed record FieldOutcome(int FieldId, AdventFieldResultResponse Answer);
}
