namespace QvApiModels.Hero;

/// <summary>A piece of equipment, and its index in a hero's arrays.</summary>
public enum EquipPosition
{
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
}
