namespace QvApiModels.Store;

/// <summary>The answer to GET /store/package/expiries.</summary>
public sealed class PackageExpiryResponse
{
    public List<PackageExpiry>? PackageExpiries { get; set; }
}
