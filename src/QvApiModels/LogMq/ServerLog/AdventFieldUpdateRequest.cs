using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class AdventFieldUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public int RewardId { get; set; }
}
