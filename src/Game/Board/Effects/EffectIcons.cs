using QvCore.Puzzle.Common;
using QvEngine.Drawing;

namespace Game.Board.Effects;

/// <summary>The pictures of blocks, as effects show them.</summary>
internal static class EffectIcons
{
    public static Sprite? Of(BlockType blockType, BlockTypeExt typeExt) => Sprites.Find(typeExt switch
    {
        BlockTypeExt.Horizontal => $"item_{blockType}_s1",
        BlockTypeExt.Vertical => $"item_{blockType}_s2",
        BlockTypeExt.ColorGem => $"item_{blockType}_s3",
        BlockTypeExt.Missile => $"itemblock_missile_{blockType}",
        _ => $"item_{blockType}",
    });

    /// <summary>A missile lies aslant in its cell; in an effect it stands up, ready for its start.</summary>
    public static float TurnOf(Sprite? icon) => icon is not null && icon.Name.Contains("missile", StringComparison.Ordinal) ? 45 : 0;
}
