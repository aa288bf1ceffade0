namespace QvApiModels.Store.Admin;

/// <summary>Sent to the store service by an administration tool.</summary>
public sealed class ModifyUserPackageVersionRequest
{
    public long UserId { get; set; }
    public int RefreshVersion { get; set; }
}
