namespace QvApiModels.SkyIsland.Admin;

/// <summary>The sky island service's answer to an administration tool.</summary>
public sealed class ManagerResponse
{
    public List<Manager>? Managers { get; set; }
}
