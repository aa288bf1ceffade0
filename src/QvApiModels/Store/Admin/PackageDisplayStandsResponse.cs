namespace QvApiModels.Store.Admin;

/// <summary>The store service's answer to an administration tool.</summary>
public sealed class PackageDisplayStandsResponse
{
    public List<PackageDisplayStand>? PackageDisplayStands { get; set; }
}
