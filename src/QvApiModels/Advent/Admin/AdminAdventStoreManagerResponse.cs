namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdminAdventStoreManagerResponse
{
    public long AdncientVersion { get; set; }
    public DateTime UpdatedAt { get; set; }
    public DateTime CreateAt { get; set; }
}
