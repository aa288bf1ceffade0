namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/war/battle/update.</summary>
public sealed class BattleUpdateRequest
{
    public int DefenseRank { get; set; }
    public long DefenseUserId { get; set; }
    public List<BattleUnit>? DefenseUnits { get; set; }
    public int TurnCount { get; set; }
}
