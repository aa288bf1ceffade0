namespace QvApiModels.Store.Admin;

/// <summary>Sent to the store service by an administration tool.</summary>
public sealed class PostPackageDisplayTimeRequest
{
    public int Id { get; set; }
    public long StartDate { get; set; }
    public long EndDate { get; set; }
    public long UserPackageEndAt { get; set; }
}
