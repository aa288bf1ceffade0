using QvApiModels.LogMq.Common;
using QvApiModels.Mission.Enums;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A message for the operations log that carries a client's report.</summary>
public sealed class FindWayInitRequest : BaseLog
{
    public MiniGameType MiniGameType { get; set; }
    public int GroupNum { get; set; }
    public int Season { get; set; }
    public int GameCount { get; set; }
}
