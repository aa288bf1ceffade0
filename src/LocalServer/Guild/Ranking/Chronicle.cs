using QvApiModels.Guild.War;
using QvMetaTable.Defines;

namespace LocalServer.Guild.Ranking;

/// <summary>The last wars and raids that a guild has really played, the latest first.</summary>
internal sealed class Chronicle
{
    public const int Length = 10;

    public List<WarEntry> Wars { get; set; } = [];

    public List<RaidEntry> Raids { get; set; } = [];

    public void Add(WarEntry war) => Wars = [war, .. Wars.Take(Length - 1)];

    public void Add(RaidEntry raid) => Raids = [raid, .. Raids.Take(Length - 1)];

    /// <summary>How a war ended.</summary>
    public sealed record WarEntry(long Season, bool IsVictory, WarGuildInfo Own, WarGuildInfo Foe);

    /// <summary>How a raid ended.</summary>
    public sealed record RaidEntry(long Number, GuildRaidDifficulty Difficulty, int LevelsBeaten);
}
