namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/war/battle/update.</summary>
public sealed class BattleUpdateRequest
{
    /// <summary>The defender's place by power in their guild, from 1.</summary>
    public int DefenseRank { get; set; }

    public long DefenseUserId { get; set; }
    public List<BattleUnit>? DefenseUnits { get; set; }
    public int TurnCount { get; set; }
}
