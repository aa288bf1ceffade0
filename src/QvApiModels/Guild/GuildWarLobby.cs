using QvApiModels.Common;
using QvApiModels.Guild.War;

namespace QvApiModels.Guild;

public sealed class GuildWarLobby
{
    public WarState WarState { get; set; }
    public long EndTime { get; set; }
    public bool IsParticipant { get; set; }
    public int AttackCount { get; set; }
    public int AttackMaxCount { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
