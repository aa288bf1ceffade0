using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/modify. What is null stays as it is.</summary>
public sealed class ModifyGuildRequest
{
    public string? Name { get; set; }
    public string? Intro { get; set; }
    public string? Notice { get; set; }
    public int? MarkId { get; set; }
    public GuildJoinType? JoinType { get; set; }
    public int? BattlePower { get; set; }
    public int? Language { get; set; }
    public bool? Public { get; set; }
}
