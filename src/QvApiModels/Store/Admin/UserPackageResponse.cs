namespace QvApiModels.Store.Admin;

/// <summary>The store service's answer to an administration tool.</summary>
public sealed class UserPackageResponse
{
    public long UserId { get; set; }
    public List<UserPackage>? UserPackages { get; set; }
    public long UpdatedAt { get; set; }
    public long CreatedAt { get; set; }
    public int RefreshVersion { get; set; }
}
