namespace Game.Ui.Rows.Items;

/// <summary>In which order the bag shows what is in it.</summary>
public enum SortItemCategory
{
    Consume,
    Currency,
    FleaMarket,
    Weapon,
    Armor,
    Acc,
    Boost,
    SkillBook,
    LegendPiece,
    SoulStone,
    Costume,
}
