/*
 * Lists defence teams and fate ids; both lists start empty, though null is allowed.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/deck/defence.</summary>
public sealed class GetDefenceDeckResponse
{
    public List<TournamentDeck>? Decks { get; set; } = [];
    public List<int>? FateIds { get; set; } = [];
}
