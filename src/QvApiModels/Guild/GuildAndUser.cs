using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/guild-user and POST /guild/user/withdraw.</summary>
public sealed class GuildAndUser
{
    public GuilAndUserState State { get; set; }
    public long? GuildId { get; set; }
    public string? GuildName { get; set; }
    public string? GuildNotice { get; set; }
    public int? MarkId { get; set; }
    public string? ChatChannelId { get; set; }
    public GuildGrade? GuildGrade { get; set; }
    public GuildUserGrade? GuildUserGrade { get; set; }
    public bool HasKicked { get; set; }
    public bool Tutorial { get; set; }
    public long? AvailableJoinAt { get; set; }
}
