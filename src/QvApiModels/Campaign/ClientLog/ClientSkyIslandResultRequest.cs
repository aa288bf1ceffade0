/*
 * Keeps the outcome outside the logs, so IsClear can be read even when both log parts are null.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/skyisland/result.</summary>
public sealed class ClientSkyIslandResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
