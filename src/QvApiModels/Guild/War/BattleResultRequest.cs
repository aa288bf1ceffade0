namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/war/battle/result.</summary>
public sealed class BattleResultRequest
{
    /// <summary>The defender's place by power in their guild, from 1.</summary>
    public int DefenseRank { get; set; }

    public long DefenseUserId { get; set; }
    public List<BattleUnit>? DefenseUnits { get; set; }
    public int TurnCount { get; set; }
    public bool IsClear { get; set; }
}
