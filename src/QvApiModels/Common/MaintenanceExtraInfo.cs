namespace QvApiModels.Common;

/// <summary>The file that says where players can read about a maintenance.</summary>
public sealed class MaintenanceExtraInfo
{
    public List<MaintenanceRelatedUrl>? RelatedUrl { get; set; }
}
