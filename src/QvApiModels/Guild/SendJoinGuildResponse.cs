namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/join/send.</summary>
public sealed class SendJoinGuildResponse
{
    public const int DONE = 0;
    public const int WAIT = 1;

    /// <summary>DONE when the player is in, WAIT when the application needs approval.</summary>
    public int Result { get; set; }

    public GuildAndUser? GuildAndUser { get; set; }
    public GuildUsers? Users { get; set; }
}
