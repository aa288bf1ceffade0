namespace QvApiModels.League.TopHonor;

public class TournamentMatchRecord
{
    public TournamentLevel Level { get; set; }
    public int Position { get; set; }
    public long UserId { get; set; }
}
