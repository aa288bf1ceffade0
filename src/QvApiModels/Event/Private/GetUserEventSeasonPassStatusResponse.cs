namespace QvApiModels.Event.Private;

/// <summary>The event service's answer to another service.</summary>
public sealed class GetUserEventSeasonPassStatusResponse
{
    public bool AvailablePurchasePaidPass { get; set; }
    public bool UsingPass { get; set; }
}
