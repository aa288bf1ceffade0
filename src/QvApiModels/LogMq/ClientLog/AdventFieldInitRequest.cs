using QvApiModels.LogMq.Common;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class AdventFieldInitRequest : BaseLog
{
    public LogInit? LogInit { get; set; }
    public int AdventLobbyId { get; set; }
    public long SeasonId { get; set; }
}
