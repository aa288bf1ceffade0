namespace QvApiModels.Helper.Private;

/// <summary>The helper service's answer to another service.</summary>
public sealed class AddHelperResponse
{
    public List<int>? HelperIds { get; set; }
    public List<RewardMileage>? MileageReasons { get; set; }
}
