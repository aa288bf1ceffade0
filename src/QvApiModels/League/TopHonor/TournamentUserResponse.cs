/*
 * Shows a score and the defence teams beside the attacks on them; an entry of AttackDecks belongs
 * to the defence team with the same Slot.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/match/user/{0}.</summary>
public sealed class TournamentUserResponse
{
    public int Score { get; set; }
    public List<TournamentDeck>? DefenceDecks { get; set; }
    public List<int>? FateIds { get; set; }
    public long AttackUserId { get; set; }
    public List<TournamentAttackDeck>? AttackDecks { get; set; }
}
