/*
 * Reports a lost battle with its deck, log and curses. No member is marked Required; an absent
 * StageId reads as 0, the others as null.
 */
using QvApiModels.InGameVerifier;

namespace QvApiModels.SkyIsland;

/// <summary>The body of POST /skyisland/stage/fail.</summary>
public sealed class StageFailRequest : ITransactional
{
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
    public string? TransactionId { get; set; }
    public List<CursedHero>? CursedHeroes { get; set; }
}
