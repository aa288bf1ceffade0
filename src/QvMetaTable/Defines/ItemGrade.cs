namespace QvMetaTable.Defines;

/// <summary>How precious an item is: stars for what belongs to units, words for everything else.</summary>
public enum ItemGrade
{
    None = 0,
    Star1 = 1,
    Star2 = 2,
    Star3 = 3,
    Star4 = 4,
    Star5 = 5,
    Star6 = 6,
    Common = 7,
    Uncommon = 8,
    Rare = 9,
    Unique = 10,
    Epic = 11,
    Legend = 12,
    Length = 13,
}
