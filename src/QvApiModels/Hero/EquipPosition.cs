namespace QvApiModels.Hero;

public enum EquipPosition
{
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
}
