namespace QvApiModels.Guild.Private;

/// <summary>Sent to the guild service by another service.</summary>
public sealed class GuildRaidUserProcessRequest
{
    public GuildRaidUserProcessType Type { get; set; }
    public int BossId { get; set; }
    public int BossLv { get; set; }
    public string? Difficulty { get; set; }
}
