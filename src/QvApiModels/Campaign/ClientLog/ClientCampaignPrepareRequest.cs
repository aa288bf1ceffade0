/*
 * Ties the starting log to a stage; LogInit may be null and StageId defaults to 0.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/campaign/prepare.</summary>
public sealed class ClientCampaignPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public int StageId { get; set; }
}
