namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildWarMatchLog
{
    public int PKey { get; set; }
    public long GuildId { get; set; }
    public string? LogTxId { get; set; }
    public long OpponentGuildId { get; set; }
    public string? MatchHistory { get; set; }
    public string? Candidates { get; set; }
    public int Reason { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
