namespace QvApiModels.SkyIsland.Admin;

/// <summary>Sent to the sky island service by an administration tool.</summary>
public sealed class PutStageRequest
{
    public long Date { get; set; }
    public int IslandId { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
