namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildWarMatchRequest : BaseGuildLog
{
    public override int TypeCode => LogType.GUILD_WAR_MATCH_POOL;

    public long GuildId { get; set; }
    public long OpponentGuildId { get; set; }
    public List<long>? MatchHistory { get; set; }
    public List<Candidate>? Candidates { get; set; }
    public int Reason { get; set; }
}
