namespace QvApiModels.Common;

/// <summary>Stars of heroes, then rarities of items. Length counts the others and is no grade.</summary>
public enum ItemGrade
{
    None = 0,
    Star1 = 1,
    Star2 = 2,
    Star3 = 3,
    Star4 = 4,
    Star5 = 5,
    Legend = 6,
    Common = 7,
    Uncommon = 8,
    Rare = 9,
    Unique = 10,
    Epic = 11,
    Length = 12,
}
