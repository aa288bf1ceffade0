namespace QvApiModels.SkyIsland;

/// <summary>How many curses the circus has laid on a hero.</summary>
public sealed class CursedHero
{
    public long HeroMetaId { get; set; }
    public int Amount { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
