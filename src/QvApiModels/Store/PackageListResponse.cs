namespace QvApiModels.Store;

/// <summary>The answer to GET /store/package/list.</summary>
public sealed class PackageListResponse
{
    public List<PackageDisplayStand>? Packages { get; set; }
    public long CurrentTime { get; set; }
}
