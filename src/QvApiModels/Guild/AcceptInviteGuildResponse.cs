namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/invite/{0}/accept.</summary>
public sealed class AcceptInviteGuildResponse
{
    public GuildAndUser? GuildAndUser { get; set; }
}
