namespace QvApiModels.League.TopHonor;

/// <summary>A cell of the bracket. Positions 1 and 2 meet, then 3 and 4; the winner of match k takes position k of the next level.</summary>
public class TournamentMatchRecord
{
    public TournamentLevel Level { get; set; }
    public int Position { get; set; }
    public long UserId { get; set; }
}
