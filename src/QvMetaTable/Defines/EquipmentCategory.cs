namespace QvMetaTable.Defines;

/// <summary>The slots of a hero's equipment, and the change of its passive skill.</summary>
public enum EquipmentCategory
{
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
    PassiveChange = 3,
    Length = 4,
}
