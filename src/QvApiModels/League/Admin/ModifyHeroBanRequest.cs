namespace QvApiModels.League.Admin;

/// <summary>Sent to the league service by an administration tool.</summary>
public sealed class ModifyHeroBanRequest
{
    public long Season { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
