namespace QvApiModels.League.TopHonor;

public sealed class TournamentHero
{
    public int MetaId { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }
}
