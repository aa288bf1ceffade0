namespace QvApiModels.SkyIsland.Admin;

/// <summary>Travels in <see cref="StageResponse"/>.</summary>
public sealed class ClearStage
{
    public int StageId { get; set; }
    public long ClearAt { get; set; }
}
