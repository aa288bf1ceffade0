/*
 * Has no equality of its own, so the response's HashSet compares these rows by reference, not
 * UserId.
 */
namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="PrivateHelperGuildProfilesResponse"/>.</summary>
public sealed class PrivateHelperGuildProfile
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public string? Name { get; set; }
    public int MarkId { get; set; }
}
