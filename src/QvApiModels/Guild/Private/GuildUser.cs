/*
 * Links a user to a guild by id; GuildId is not nullable here.
 */
namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="ListUserAndGuildResponse"/>.</summary>
public sealed class GuildUser
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public bool HasKicked { get; set; }
}
