namespace QvMetaTable.Defines;

/// <summary>The colour of units, monsters, boosts and blocks; each colour but Neutral beats one other.</summary>
public enum ColorType
{
    None = 0,
    Red = 1,
    Yellow = 2,
    Green = 3,
    Blue = 4,
    Purple = 5,
    Neutral = 6,
}
