namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class LogLeagueRecord
{
    public long UserId { get; set; }
    public long SeasonId { get; set; }
    public long LogFiredAt { get; set; }
    public string? LeagueType { get; set; }
    public bool Promoted { get; set; }
    public bool IsChampion { get; set; }
}
