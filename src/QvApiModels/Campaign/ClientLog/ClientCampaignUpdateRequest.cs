/*
 * Carries no stage id of its own, only the two log parts, either of which may be null.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/campaign/wave.</summary>
public sealed class ClientCampaignUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
