namespace QvApiModels.League.TopHonor;

public sealed class TournamentAttackDeck : TournamentDeck
{
    public int Score { get; set; }
}
