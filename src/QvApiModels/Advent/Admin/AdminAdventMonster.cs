namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdminAdventBattleModifyRequest"/> and <see cref="AdminAdventField"/>.</summary>
public sealed class AdminAdventMonster
{
    public int Id { get; set; }
    public int BossListId { get; set; }
    public int BossId { get; set; }
    public int Level { get; set; }
    public long Hp { get; set; }
    public long MaxHp { get; set; }
    public long Turn { get; set; }
    public int MaxCombo { get; set; }
}
