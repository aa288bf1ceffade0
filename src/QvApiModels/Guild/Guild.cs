using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The answer to POST /guild/modify.</summary>
public sealed class Guild
{
    public long GuildId { get; set; }
    public string? Name { get; set; }
    public string? Intro { get; set; }
    public string? Notice { get; set; }
    public GuildGrade Grade { get; set; }
    public int MemberCount { get; set; }
    public int MarkId { get; set; }
    public GuildJoinType JoinType { get; set; }
    public int BattlePower { get; set; }
    public int Language { get; set; }
    public bool Public { get; set; }
    public string? ChatChannelId { get; set; }
    public int RankRewardDataId { get; set; }
}
