namespace QvApiModels.League.Admin;

/// <summary>Sent to the league service by an administration tool.</summary>
public sealed class DeleteUsedHeroRequest
{
    public string? HashKey { get; set; }
    public long EpochTime { get; set; }
}
