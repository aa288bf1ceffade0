namespace QvApiModels.Logs.Mq.Hero;

/// <summary>Codes in the hero service's log messages.</summary>
public enum HeroInfoChangeReason
{
    Undefined = 0,
    Admin = 1,
    LevelUp = 2,
    Promote = 3,
    SkillLevelUp = 4,
    EquipmentLevelUp = 5,
    ResetLevel = 6,
    ResetSkillLevel = 7,
    ResetEquipmentLevel = 8,
}
