namespace QvApiModels.Postbox.Private;

/// <summary>The inbox service's answer to another service.</summary>
public sealed class GlobalListResponse
{
    public long LastUsedSequentialId { get; set; }
    public List<GlobalPostboxItem>? Items { get; set; }
}
