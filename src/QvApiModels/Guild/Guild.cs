using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>A guild as lists and its own page show it.</summary>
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

    /// <summary>The power that it asks of applicants.</summary>
    public int BattlePower { get; set; }

    /// <summary>Korean 0, English 1, Japanese 2, traditional Chinese 3, simplified Chinese 4.</summary>
    public int Language { get; set; }

    public bool Public { get; set; }
    public string? ChatChannelId { get; set; }
    public int RankRewardDataId { get; set; }
}
