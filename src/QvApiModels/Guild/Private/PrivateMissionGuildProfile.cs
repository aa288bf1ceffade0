/*
 * Gives one user's guild name and mark; the matching request asks by a set of user ids.
 */
namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="PrivateMissionGuildProfilesResponse"/>.</summary>
public sealed class PrivateMissionGuildProfile
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public string? Name { get; set; }
    public int MarkId { get; set; }
}
