using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.League.ClientLog;

/// <summary>The body of POST /league/client/log/tophonor/league/result and POST /league/client/log/tophonor/tournament/result.</summary>
public sealed class ClientTopHonorResultRequest
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
