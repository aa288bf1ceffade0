namespace QvApiModels.Common;

public sealed class MaintenanceExtraInfo
{
    public List<MaintenanceRelatedUrl>? RelatedUrl { get; set; }
}
