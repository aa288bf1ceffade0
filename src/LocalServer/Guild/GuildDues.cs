using LocalServer.Inventory;
using QvApiModels.Guild.Raid;

namespace LocalServer.Guild;

/// <summary>What finished raids and wars owe a real player, until the guild's lobby or the war's result hands it over.</summary>
internal sealed class GuildDues
{
    public List<Goods> ForRaids { get; set; } = [];

    /// <summary>How the last of those raids ended.</summary>
    public Raid? LastRaid { get; set; }

    public List<Goods> ForWars { get; set; } = [];

    /// <summary>The last of those wars.</summary>
    public long LastWarSeason { get; set; }
}
