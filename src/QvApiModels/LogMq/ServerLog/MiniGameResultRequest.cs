using QvApiModels.LogMq.Common;
using QvApiModels.Mission.Enums;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class MiniGameResultRequest : BaseLog
{
    public MiniGameType MiniGameType { get; set; }
    public int GroupNum { get; set; }
    public int Season { get; set; }
    public string? Reason { get; set; }
    public int ClearCount { get; set; }
    public long Point { get; set; }
    public long AccumulatePoint { get; set; }
    public int PrevRewardCount { get; set; }
    public int NextRewardCount { get; set; }
}
