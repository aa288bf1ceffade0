namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AdminAdventStoreManagerRequest
{
    public long AncientVersion { get; set; }
}
