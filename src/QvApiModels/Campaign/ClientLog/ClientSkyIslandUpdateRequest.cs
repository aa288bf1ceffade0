/*
 * Matches the sky island result without its outcome flag; check both log parts for null before
 * reading them.
 */
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.Campaign.ClientLog;

/// <summary>The body of POST /campaign/client/log/skyisland/wave.</summary>
public sealed class ClientSkyIslandUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
