using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.League.ClientLog;

/// <summary>The body of POST /league/client/log/league/prepare.</summary>
public sealed class ClientLeaguePrepareRequest
{
    public LogInit? LogInit { get; set; }
    public long OpponentId { get; set; }
}
