namespace QvApiModels.League.TopHonor;

public sealed class TournamentBattleRecord : TournamentMatchRecord
{
    public int Score { get; set; }
    public int AttackCount { get; set; }
    public int MaxAttackCount { get; set; }
}
