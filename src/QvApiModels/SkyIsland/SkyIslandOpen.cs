namespace QvApiModels.SkyIsland;

/// <summary>A time in which an island can be visited.</summary>
public sealed class SkyIslandOpen
{
    public int Id { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
