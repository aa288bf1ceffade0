/*
 * Names the attacking team and the defence slot it meets; TournamentLevel is an int here, not the
 * enum.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/tournament/battle/prepare.</summary>
public sealed class TournamentPrepareRequest
{
    public Deck? Deck { get; set; }
    public int TournamentLevel { get; set; }
    public long DefenceUserId { get; set; }
    public int DefenceSlot { get; set; }
}
