namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/join/send.</summary>
public sealed class SendJoinGuildResponse
{
    public const int DONE = 0;
    public const int WAIT = 1;

    public int Result { get; set; }
    public GuildAndUser? GuildAndUser { get; set; }
    public GuildUsers? Users { get; set; }
}
