using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerGuildWarLog : AdminLogBase
{
    public long Season { get; set; }
    public long GuildId { get; set; }
    public long AttackCount { get; set; }
    public long DefenceUserId { get; set; }
    public long DefenceGuildId { get; set; }
    public string? DefenceState { get; set; }
    public long[]? CurrentHp { get; set; }
    public long[]? MaxHp { get; set; }
    public string? Settled { get; set; }
    public string? GainPoint { get; set; }
}
