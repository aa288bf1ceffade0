/*
 * Sends the defenders' hit points for one defence slot, without the IsClear and TransactionId that
 * TournamentResultRequest adds.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/tournament/battle/update.</summary>
public sealed class TournamentUpdateRequest
{
    public int TournamentLevel { get; set; }
    public long DefenceUserId { get; set; }
    public int DefenceSlot { get; set; }
    public List<TournamentHero>? DefenceHeroes { get; set; }
}
