using System.Globalization;
using QvCore.Puzzle.Common;

namespace Game.Services.Assets;

/// <summary>One sprite name in the five block colours. They are put together once, because a cascade asks for hundreds of them.</summary>
internal sealed class ColorNames
{
    private readonly string[] _names = new string[BlockType.Blue - BlockType.Red + 1];

    /// <param name="pattern">{0} stands for the colour as "red", {1} as "Red".</param>
    public ColorNames(string pattern)
    {
        for (var color = BlockType.Red; color <= BlockType.Blue; color++)
            _names[color - BlockType.Red] = string.Format(CultureInfo.InvariantCulture, pattern, color.LowerName(), color);
    }

    public string this[BlockType blockType] =>
        IsColor(blockType) ? _names[blockType - BlockType.Red] : throw new ArgumentOutOfRangeException(nameof(blockType), blockType, null);

    public static bool IsColor(BlockType blockType) => blockType is >= BlockType.Red and <= BlockType.Blue;
}
