using Game.Board.Effects;
using Game.Services.Assets;

namespace Game.Board.Views;

/// <summary>What shows a kind of block.</summary>
/// <param name="View">The look that draws it: a layout of its own, or one that several kinds share.</param>
internal sealed record BlockFace(QvUIBlockObjectType View)
{
    /// <summary>The sprite of a kind that matches, in the five colours.</summary>
    public ColorNames? Colored { get; init; }

    /// <summary>The sprites of a kind without a colour, by its hit points or by the level of a gun.</summary>
    public string[] Levels { get; init; } = [];

    /// <summary>What it plays when it acts.</summary>
    public QvUIBlockAnimationState Action { get; init; }

    /// <summary>What flies off it at a hit.</summary>
    public QvPuzzleUIEffectType? Splinters { get; init; }

    public static string[] NumberedSprites(string name, int count) => [.. Enumerable.Range(1, count).Select(level => name + level)];
}
