/*
 * Shared by the battlefield, war, result and past-war types, so a change here alters all of those.
 */
namespace QvApiModels.Guild.War;

/// <summary>One side of a war.</summary>
public sealed class WarGuildInfo
{
    public long GuildId { get; set; }
    public int MarkMetaId { get; set; }
    public string? GuildName { get; set; }
    public long VictoryPoints { get; set; }
    public int AttackCount { get; set; }
    public int AttackMaxCount { get; set; }
}
