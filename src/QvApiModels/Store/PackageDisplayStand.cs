namespace QvApiModels.Store;

/// <summary>A package on sale, with how often the player has bought it.</summary>
public sealed class PackageDisplayStand
{
    public int Id { get; set; }
    public long StartDate { get; set; }
    public long EndDate { get; set; }
    public int PurchaseCount { get; set; }
}
