namespace QvApiModels.Hero.Admin;

/// <summary>Sent to the hero service by an administration tool.</summary>
public sealed class DeleteHeroesRequest
{
    public long UserId { get; set; }
    public List<long>? SlotIds { get; set; }
}
