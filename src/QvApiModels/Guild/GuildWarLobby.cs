using QvApiModels.Common;
using QvApiModels.Guild.War;

namespace QvApiModels.Guild;

/// <summary>What the guild's lobby shows of the war, with the rewards of one that has ended.</summary>
public sealed class GuildWarLobby
{
    public WarState WarState { get; set; }
    public long EndTime { get; set; }
    public bool IsParticipant { get; set; }
    public int AttackCount { get; set; }
    public int AttackMaxCount { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
