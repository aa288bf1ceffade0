namespace QvApiModels.SkyIsland;

public sealed class SkyIslandOpen
{
    public int Id { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
