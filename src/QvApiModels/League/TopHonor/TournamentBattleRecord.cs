namespace QvApiModels.League.TopHonor;

/// <summary>How a player stands in the running round.</summary>
public sealed class TournamentBattleRecord : TournamentMatchRecord
{
    public int Score { get; set; }
    public int AttackCount { get; set; }
    public int MaxAttackCount { get; set; }
}
