namespace QvApiModels.League.Admin;

/// <summary>Data of the league service as an administration tool sees it.</summary>
public sealed class UsedHeroEntity
{
    public string? HashKey { get; set; }
    public long EpochTime { get; set; }
    public long UserId { get; set; }
    public long Season { get; set; }
    public string? Reason { get; set; }
    public List<long>? HeroSlotId { get; set; }
    public DateTime CreatedAt { get; set; }
}
