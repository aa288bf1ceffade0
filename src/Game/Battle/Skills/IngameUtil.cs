using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <summary>How colours stand to each other, how a skill acts on its targets, and small helpers of battles.</summary>
public static partial class IngameUtil
{
    /// <summary>How blocks of a colour do against a unit's colour.</summary>
    public static ElementalComparity Compare(BlockType src, ColorType dst) => (src, dst) switch
    {
        (BlockType.Red, ColorType.Green) or (BlockType.Green, ColorType.Blue) or (BlockType.Blue, ColorType.Red)
            or (BlockType.Purple, ColorType.Yellow) or (BlockType.Yellow, ColorType.Purple) => ElementalComparity.Advantage,
        (BlockType.Red, ColorType.Blue) or (BlockType.Green, ColorType.Red) or (BlockType.Blue, ColorType.Green)
            or (BlockType.Purple, ColorType.Purple) or (BlockType.Yellow, ColorType.Yellow) => ElementalComparity.Penalty,
        _ => ElementalComparity.Equivalent,
    };

    /// <summary>How a unit's colour does against another.</summary>
    public static ElementalComparity Compare(ColorType src, ColorType dst) =>
        src is >= ColorType.Red and <= ColorType.Purple ? Compare(FromColorTypeToBlockType(src), dst) : ElementalComparity.Equivalent;

    /// <summary>The colour to which another stands in this way.</summary>
    public static ColorType Comparity(ColorType src, ElementalComparity compare) => (src, compare) switch
    {
        (_, ElementalComparity.Equivalent) => src,
        (ColorType.Yellow, _) => ColorType.Purple,
        (ColorType.Purple, _) => ColorType.Yellow,
        (ColorType.Red, ElementalComparity.Advantage) or (ColorType.Blue, ElementalComparity.Penalty) => ColorType.Green,
        (ColorType.Green, ElementalComparity.Advantage) or (ColorType.Red, ElementalComparity.Penalty) => ColorType.Blue,
        (ColorType.Blue, ElementalComparity.Advantage) or (ColorType.Green, ElementalComparity.Penalty) => ColorType.Red,
        _ => src,
    };

    public static ColorType FromBlockTypeToColorType(BlockType blockType) => blockType switch
    {
        BlockType.Red => ColorType.Red,
        BlockType.Green => ColorType.Green,
        BlockType.Purple => ColorType.Purple,
        BlockType.Yellow => ColorType.Yellow,
        BlockType.Blue => ColorType.Blue,
        _ => throw new ArgumentOutOfRangeException(nameof(blockType), $"UnExpected Block Type : {blockType}"),
    };

    public static BlockType FromColorTypeToBlockType(ColorType colorType) => colorType switch
    {
        ColorType.None => BlockType.None,
        ColorType.Red => BlockType.Red,
        ColorType.Green => BlockType.Green,
        ColorType.Purple => BlockType.Purple,
        ColorType.Yellow => BlockType.Yellow,
        ColorType.Blue => BlockType.Blue,
        _ => throw new ArgumentOutOfRangeException(nameof(colorType), $"UnExpected Color Type : {colorType}"),
    };

    /// <summary>The value after this one, by their numbers; after the last comes the first.</summary>
    public static T Toggle<T>(T curValue) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        int index = Array.IndexOf(values, curValue);
        return index >= 0 ? values[(index + 1) % values.Length] : throw new ArgumentOutOfRangeException(nameof(curValue), $"{curValue}");
    }

    public static float[] Sub(float[] a, float[] b) =>
        a.Length == b.Length ? [.. a.Zip(b, static (from, what) => from - what)] : throw new ArgumentException("빼려면 배열 크기가 같아야 합니다.");
}
