namespace QvApiModels.Store;

public sealed class PackageDisplayStand
{
    public int Id { get; set; }
    public long StartDate { get; set; }
    public long EndDate { get; set; }
    public int PurchaseCount { get; set; }
}
