/*
 * Closes a battle against one defence slot with its outcome and the defenders' hit points;
 * TournamentLevel is a plain int, not the enum.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/tournament/battle/result.</summary>
public sealed class TournamentResultRequest : ITransactional
{
    public bool IsClear { get; set; }
    public string? TransactionId { get; set; }
    public int TournamentLevel { get; set; }
    public long DefenceUserId { get; set; }
    public int DefenceSlot { get; set; }
    public List<TournamentHero>? DefenceHeroes { get; set; }
}
