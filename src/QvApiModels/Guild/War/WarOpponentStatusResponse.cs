namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/opponent-status.</summary>
public sealed class WarOpponentStatusResponse
{
    public MemberState MemberState { get; set; }
    public WarBattleFieldResponse? Response { get; set; }
}
