namespace QvMetaTable.Defines;

/// <summary>The resets that have a price.</summary>
public enum CostEnum
{
    Undefined = 0,
    LevelReset = 1,
    SkillResetAttacker = 2,
    SkillResetDefender = 3,
    SkillResetSupporter = 4,
    SkillResetPuzzler = 5,
    EquipmentResetAttackerWeapon = 6,
    EquipmentResetAttackerArmor = 7,
    EquipmentResetAttackerAccessory = 8,
    EquipmentResetDefenderWeapon = 9,
    EquipmentResetDefenderArmor = 10,
    EquipmentResetDefenderAccessory = 11,
    EquipmentResetSupporterWeapon = 12,
    EquipmentResetSupporterArmor = 13,
    EquipmentResetSupporterAccessory = 14,
    EquipmentResetPuzzlerWeapon = 15,
    EquipmentResetPuzzlerArmor = 16,
    EquipmentResetPuzzlerAccessory = 17,
}
