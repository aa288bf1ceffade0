namespace QvApiModels.Hero;

public class HeroInventoryUnit
{
    public long Id { get; set; }
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public bool IsAwaken { get; set; }
    public int[]? SkillLevels { get; set; }
    public int[]? EquipLevels { get; set; }
    public int[]? PassiveSkillIds { get; set; }
    public bool[]? PassiveSkillLockedFlags { get; set; }
    public int BattlePower { get; set; }
    public long CreatedAt { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
