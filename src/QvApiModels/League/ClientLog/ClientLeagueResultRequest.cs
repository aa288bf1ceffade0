using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.League.ClientLog;

/// <summary>The body of POST /league/client/log/league/result.</summary>
public sealed class ClientLeagueResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
