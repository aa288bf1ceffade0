namespace QvApiModels.Guild.Raid;

/// <summary>The colours in <see cref="ColorDamage"/>. The tables count theirs differently.</summary>
public enum ColorType
{
    Undefined = 0,
    None = 1,
    Red = 2,
    Yellow = 3,
    Green = 4,
    Blue = 5,
    Purple = 6,
    Neutral = 7,
}
