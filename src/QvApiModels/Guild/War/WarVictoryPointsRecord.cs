namespace QvApiModels.Guild.War;

public sealed class WarVictoryPointsRecord
{
    public bool IsPlayerGuild { get; set; }
    public long VictoryPoints { get; set; }
    public string? PlayerMemberName { get; set; }
    public string? OpponentMemberName { get; set; }
}
