namespace QvMetaTable.Defines;

/// <summary>The shelves of the inventory.</summary>
public enum ItemCategory
{
    Consume = 0,
    Currency = 1,
    FleaMarket = 2,
    Weapon = 3,
    Armor = 4,
    Acc = 5,
    Boost = 6,
    SkillBook = 7,
    SoulStone = 8,
    Costume = 9,
    UserFlag = 10,
    UserTitle = 11,
    UserFrame = 12,
    LegendPiece = 13,
}
