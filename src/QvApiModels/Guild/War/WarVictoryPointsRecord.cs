namespace QvApiModels.Guild.War;

/// <summary>A line of the battlefield's log.</summary>
public sealed class WarVictoryPointsRecord
{
    public bool IsPlayerGuild { get; set; }
    public long VictoryPoints { get; set; }

    /// <summary>Whoever scored, of either guild.</summary>
    public string? PlayerMemberName { get; set; }

    /// <summary>Whose defence lost.</summary>
    public string? OpponentMemberName { get; set; }
}
