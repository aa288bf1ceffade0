namespace QvMetaTable.Defines;

/// <summary>Block colours in an order of their own; the tables use <see cref="ColorType"/>.</summary>
public enum BlockColor
{
    None = 0,
    Red = 1,
    Green = 2,
    Purple = 3,
    Yellow = 4,
    Blue = 5,
}
