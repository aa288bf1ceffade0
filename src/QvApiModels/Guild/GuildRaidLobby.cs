using QvApiModels.Common;

namespace QvApiModels.Guild;

/// <summary>What the guild's lobby shows of the raid, with the rewards of one that has ended.</summary>
public sealed class GuildRaidLobby
{
    public Raid.Raid? Raid { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
