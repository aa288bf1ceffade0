/*
 * Plays one clip for both directions and draws the giant stripe, with the icons of both stripe
 * kinds in the source block's type.
 */
using Game.Board.Events;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Merges;

/// <summary>The giant stripe, three cells wide.</summary>
internal sealed class QvPuzzleRenderProcessorProcessStripeColorGem : ProcessorOf<QvPuzzleRenderProcessorDataProcessStripeColorGem>
{
    /// <summary>
    /// With IsHoriziontal set, x is held inside: on nine columns, 0 becomes 1 and 8 becomes 7.
    /// </summary>
    private const float RoomInCells = 1;

    protected override void Do_StartDirect()
    {
        PlayClip(ClipName.SPECIAL_MERGE_GEM_VERTICAL);
        Effects.CreateBlockStripeBombEffectNew(
            PositionWithRoom(Data.Coord, RoomInCells, Data.IsHoriziontal), Data.SrcBlockType, Icon(BlockTypeExt.Horizontal), Icon(BlockTypeExt.Vertical), Data.IsHoriziontal);
    }

    private Sprite? Icon(BlockTypeExt stripe) => QvPuzzleUISpriteUtils.GetBlockIcon(Data.SrcBlockType, stripe);
}
