using QvApiModels.Common;

namespace QvApiModels.Guild;

public sealed class GuildRaidLobby
{
    public Raid.Raid? Raid { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
