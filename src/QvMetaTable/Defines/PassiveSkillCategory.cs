namespace QvMetaTable.Defines;

/// <summary>Where a passive skill comes from.</summary>
public enum PassiveSkillCategory
{
    Passive = 0,
    StageEffect = 1,
    EquipmentSkill = 2,
}
