using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A message for the operations log that carries what the server saw.</summary>
public sealed class GuildWarUpdateRequest : BaseLog
{
    public bool IsClear { get; set; }
    public long[]? CurrentHp { get; set; }
    public long[]? MaxHp { get; set; }
    public string? Settled { get; set; }
    public string? GainPoint { get; set; }
}
