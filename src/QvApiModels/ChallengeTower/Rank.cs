/*
 * Ranks by a Score where the campaign's row has a stage and clear time, and adds level and guild.
 * Order is not derived from Score; the filler sets both.
 */
namespace QvApiModels.ChallengeTower;

/// <summary>One row of the season's ranking.</summary>
public sealed class Rank
{
    public long UserId { get; set; }
    public int Order { get; set; }
    public long Score { get; set; }
    public string? Nickname { get; set; }
    public int Level { get; set; }
    public int ProfileMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public long GuildId { get; set; }
    public string? GuildName { get; set; }
    public int GuildMarkId { get; set; }
}
