/*
 * Holds the present and previous places as plain integers, so a place left unset reads as 0, not
 * null.
 */
namespace QvApiModels.Guild.Ranking;

/// <summary>One row of the guilds' ranking.</summary>
public sealed class GuildRank
{
    public int Order { get; set; }
    public int PrevOrder { get; set; }
    public int RewardDataId { get; set; }
    public string? GuildName { get; set; }
    public long GuildId { get; set; }
    public int GuildMarkId { get; set; }
    public int GuildPoint { get; set; }
}
