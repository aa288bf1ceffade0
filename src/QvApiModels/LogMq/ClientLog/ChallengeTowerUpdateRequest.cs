using QvApiModels.LogMq.Common;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class ChallengeTowerUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public LogUpdate? LogUpdate { get; set; }
    public LogEnemy? LogEnemy { get; set; }
}
