namespace QvMetaTable.Defines;

/// <summary>What must have happened for a passive skill to trigger.</summary>
public enum PassiveSkillTriggerConditionType
{
    None = 0,
    CharacterDead = 1,
    OwnerCharacterDead = 2,
    CharacterHit = 3,
    OwnerCharacterHit = 4,
    CharacterHitByCriticalDamage = 5,
    AfterPortalReflect = 6,
    HPPct = 7,
    ManaPct = 8,
}
