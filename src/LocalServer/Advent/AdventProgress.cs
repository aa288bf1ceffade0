using LocalServer.Battles;
using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>What a player has of the advent.</summary>
internal sealed class AdventProgress
{
    /// <summary>Replaced when a new season opens.</summary>
    public SeasonProgress Season { get; set; } = new();

    /// <summary>The last troops for the fields, the latest first. Those sent against the boss must not push them aside.</summary>
    public List<Lineup> FieldDecks { get; set; } = [];

    /// <summary>The answer to the last field's result. The client repeats a result under a new transaction id, so it is known by its field.</summary>
    public FieldOutcome? LastField { get; set; }

    /// <summary>How a battle at a field ended.</summary>
    public sealed record FieldOutcome(int FieldId, AdventFieldResultResponse Answer);
}
