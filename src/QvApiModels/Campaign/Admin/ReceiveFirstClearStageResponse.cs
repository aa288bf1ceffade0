namespace QvApiModels.Campaign.Admin;

/// <summary>The campaign service's answer to an administration tool.</summary>
public sealed class ReceiveFirstClearStageResponse
{
    public List<int>? ReceiveStageIds { get; set; }
}
