namespace QvApiModels.SkyIsland;

public sealed class CursedHero
{
    public long HeroMetaId { get; set; }
    public int Amount { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
