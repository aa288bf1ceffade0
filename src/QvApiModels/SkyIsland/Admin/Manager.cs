namespace QvApiModels.SkyIsland.Admin;

/// <summary>Travels in <see cref="StageResponse"/> and <see cref="ManagerResponse"/>.</summary>
public sealed class Manager
{
    public long Date { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
    public List<SkyIslandOpenData>? SkyIslandOpenDatas { get; set; }
}
