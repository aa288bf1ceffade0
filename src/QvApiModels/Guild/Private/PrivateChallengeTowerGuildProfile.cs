/*
 * Gives the guild name and mark to show for one user, as a flat row per user.
 */
namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="PrivateChallengeTowerGuildProfilesResponse"/>.</summary>
public sealed class PrivateChallengeTowerGuildProfile
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public string? Name { get; set; }
    public int MarkId { get; set; }
}
