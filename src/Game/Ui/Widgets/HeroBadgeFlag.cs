namespace Game.Ui.Widgets;

/// <summary>What a hero's red mark may point to.</summary>
[Flags]
public enum HeroBadgeFlag
{
    None = 0,
    CanLevelUp = 2,
    CanPromote = 4,
    CanSkillUp = 8,
    CanEquipReinforce_Weapon = 16,
    CanEquipReinforce_Armor = 32,
    CanEquipReinforce_Acc = 64,
}
