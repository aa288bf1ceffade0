namespace QvApiModels.Hero.Admin;

/// <summary>Sent to the hero service by an administration tool.</summary>
public sealed class AddHeroesRequest
{
    public long UserId { get; set; }
    public List<int>? UnitMetaIds { get; set; }
}
