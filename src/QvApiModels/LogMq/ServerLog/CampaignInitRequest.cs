using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class CampaignInitRequest : BaseLog
{
    public int CampaignId { get; set; }
    public int Chapter { get; set; }
    public int Stage { get; set; }
}
