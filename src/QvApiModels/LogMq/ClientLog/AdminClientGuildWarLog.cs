using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ClientLog;

/// <summary>A row in which the support desk reads a client's report.</summary>
public sealed class AdminClientGuildWarLog : AdminLogBase
{
    public long GuildId { get; set; }
    public int AttackCount { get; set; }
    public long DefenceUserId { get; set; }
    public long DefenceGuildId { get; set; }
    public int DefenceRank { get; set; }
    public int GainPoint { get; set; }
}
