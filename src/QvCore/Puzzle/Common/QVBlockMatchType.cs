namespace QvCore.Puzzle.Common;

/// <summary>The shape of a match, in the order in which the shapes claim their blocks.</summary>
public enum QVBlockMatchType
{
    /// <summary>Two special blocks swapped into each other.</summary>
    Line2 = 0,
    Line5 = 1,
    Cross5 = 2,
    Tree5 = 3,
    RightAngle5 = 4,
    Line4 = 5,
    Line2x2 = 6,
    Line3 = 7,
    /// <summary>Also stands for "no match".</summary>
    MaxCount = 8,
}
