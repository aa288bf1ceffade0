using QvApiModels.LogMq.Common;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class SkyIslandInitRequest : BaseLog
{
    public LogInit? LogInit { get; set; }
    public int StageId { get; set; }
}
