namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildWarContributionLogRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_WAR_CONTIRUBITION_LOG;

    public List<GuildWarContributionLog>? GuildWarContributionLogs { get; set; }
    public long LogFiredAt { get; set; }

    public override string ToString() => $"LogFiredAt:{LogFiredAt} {string.Join(", ", GuildWarContributionLogs ?? [])}";
}
