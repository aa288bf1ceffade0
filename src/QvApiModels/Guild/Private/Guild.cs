/*
 * Shorter namesake of the public Guild; inside this namespace the plain name means this type.
 */
namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="ListUserAndGuildResponse"/>.</summary>
public sealed class Guild
{
    public long GuildId { get; set; }
    public string? Name { get; set; }
    public int MemberCount { get; set; }
    public int MarkId { get; set; }
    public int BattlePower { get; set; }
    /// <summary>
    /// A plain int, not the GuildState enum.
    /// </summary>
    public int GuildState { get; set; }
}
