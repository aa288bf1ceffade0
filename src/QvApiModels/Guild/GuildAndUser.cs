using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The player's membership. What describes the guild is null without one.</summary>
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

    /// <summary>The player was thrown out and has not been told yet.</summary>
    public bool HasKicked { get; set; }

    public bool Tutorial { get; set; }

    /// <summary>From when the player may join again.</summary>
    public long? AvailableJoinAt { get; set; }
}
