namespace QvApiModels.Hero.Admin;

/// <summary>The hero service's answer to an administration tool.</summary>
public sealed class ListResponse
{
    public List<HeroInventoryUnit>? Heroes { get; set; }
}
