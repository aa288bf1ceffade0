namespace QvApiModels.Guild.War;

/// <summary>The answer to POST /guild/war/battle/update.</summary>
public sealed class BattleUpdateResponse
{
    public int TurnCount { get; set; }
}
