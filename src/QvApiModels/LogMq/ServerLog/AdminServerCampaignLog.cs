using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerCampaignLog : AdminLogBase
{
    public int CampaignId { get; set; }
    public int Chapter { get; set; }
    public int Stage { get; set; }
    public int ContinueCount { get; set; }
    public bool FirstClear { get; set; }
}
