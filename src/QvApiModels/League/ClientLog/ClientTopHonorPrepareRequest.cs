using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.League.ClientLog;

/// <summary>The body of POST /league/client/log/tophonor/league/prepare and POST /league/client/log/tophonor/tournament/prepare.</summary>
public sealed class ClientTopHonorPrepareRequest
{
    public LogInit? LogInit { get; set; }
    public long OpponentId { get; set; }
}
