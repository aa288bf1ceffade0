using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.League.ClientLog;

/// <summary>The body of POST /league/client/log/league/update.</summary>
public sealed class ClientLeagueUpdateRequest
{
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
