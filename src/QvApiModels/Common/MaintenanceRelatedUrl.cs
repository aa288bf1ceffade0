namespace QvApiModels.Common;

public sealed class MaintenanceRelatedUrl
{
    public string? Language { get; set; }
    public string? Url { get; set; }
}
