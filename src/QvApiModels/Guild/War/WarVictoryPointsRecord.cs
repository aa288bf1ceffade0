namespace QvApiModels.Guild.War;

/// <summary>A line of the battlefield's log.</summary>
public sealed class WarVictoryPointsRecord
{
    public bool IsPlayerGuild { get; set; }
    public long VictoryPoints { get; set; }
    public string? PlayerMemberName { get; set; }
    public string? OpponentMemberName { get; set; }
}
