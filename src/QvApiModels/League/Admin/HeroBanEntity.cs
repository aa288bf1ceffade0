namespace QvApiModels.League.Admin;

/// <summary>Data of the league service as an administration tool sees it.</summary>
public sealed class HeroBanEntity
{
    public string? HashKey { get; set; }
    public long Season { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
