namespace QvApiModels.League.TopHonor;

/// <summary>The team that attacked the defence in this slot, and what it scored.</summary>
public sealed class TournamentAttackDeck : TournamentDeck
{
    public int Score { get; set; }
}
