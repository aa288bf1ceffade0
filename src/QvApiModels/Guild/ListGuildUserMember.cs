/*
 * Adds grade and login details to the shared row, for GuildUsers and AdminGuildResponse.
 */
using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>A member's row.</summary>
public sealed class ListGuildUserMember : ListGuildUser
{
    public GuildUserGrade Grade { get; set; }
    public long LastLogin { get; set; }
    public long LastLogout { get; set; }
    public bool IsLogin { get; set; }
}
