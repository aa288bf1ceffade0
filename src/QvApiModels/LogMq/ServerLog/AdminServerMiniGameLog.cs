using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerMiniGameLog : AdminLogBase
{
    public string? MiniGameType { get; set; }
    public int GroupNum { get; set; }
    public int Season { get; set; }
    public string? Reason { get; set; }
    public int ClearCount { get; set; }
    public long Point { get; set; }
    public long AccumulatePoint { get; set; }
    public int PrevRewardCount { get; set; }
    public int NextRewardCount { get; set; }
}
