namespace QvApiModels.Guild.Raid;

/// <summary>The body of POST /guild/raid/state.</summary>
public sealed class RaidStateRequest
{
    public long GuildId { get; set; }
}
