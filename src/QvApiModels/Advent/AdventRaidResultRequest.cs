namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/raid/result.</summary>
public sealed class AdventRaidResultRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public bool IsClear { get; set; }
    public int AdventLobbyId { get; set; }
    public int BossListId { get; set; }
    public int BossId { get; set; }
    public int Level { get; set; }
    public long Hp { get; set; }
    public long PuzzleDamage { get; set; }
    public long SkillDamage { get; set; }
    public long Restore { get; set; }
    public int Combo { get; set; }
}
