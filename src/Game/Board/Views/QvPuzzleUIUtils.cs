/*
 * Translates block types, covers and kinds into the object type that draws them or the animation
 * state they play. Kinds are looked up in BlockFaces, while covers are mapped here.
 */
using QvCore.Puzzle.Common;

namespace Game.Board.Views;

/// <summary>From the rules' description of a block to what shows it.</summary>
public static class QvPuzzleUIUtils
{
    public static QvUIBlockObjectType ConvertToBlockObjectType(BlockType blockType, BlockTypeExt typeExt)
    {
        var view = BlockFaces.Of(typeExt).View;
        // Only the Normal view is suppressed for these types: BlockType.None with a Normal view
        // gives None, but with any other view it keeps that view.
        bool isNoBlock = blockType is (>= BlockType.None and <= BlockType.FallBlockStart) or BlockType.FallBlockEnd;
        return isNoBlock && view == QvUIBlockObjectType.Normal ? QvUIBlockObjectType.None : view;
    }

    public static QvUIBlockObjectType ConvertToBlockObjectType(BlockCoveredType coveredType) => coveredType switch
    {
        BlockCoveredType.SpiderWeb => QvUIBlockObjectType.SpiderWeb,
        BlockCoveredType.Chain => QvUIBlockObjectType.Chain,
        BlockCoveredType.ChainUnbroken => QvUIBlockObjectType.ChainUnbroken,
        _ => QvUIBlockObjectType.None,
    };

    /// <summary>
    /// Both bounds are markers and are excluded.
    /// </summary>
    public static bool IsCoveredType(QvUIBlockObjectType objectType) => objectType is > QvUIBlockObjectType.PropStart and < QvUIBlockObjectType.PropEnd;

    /// <summary>What a block of this kind plays when it acts.</summary>
    public static QvUIBlockAnimationState ConvertBlockAnimationState(BlockTypeExt typeExt) => BlockFaces.Of(typeExt).Action;
}
