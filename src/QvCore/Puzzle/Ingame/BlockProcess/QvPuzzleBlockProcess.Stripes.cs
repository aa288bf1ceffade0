/*
 * Turns the snapshot of a fired stripe into an area one cell wide and destroys what lies in it,
 * with delays that grow with the distance from the source. ProcessSpecialHorizontal and
 * ProcessSpecialVertical set the bounds, and ProcessStripeBlockList does the clearing. Specials
 * that were hit fire inside that call, so a chained stripe reaches the renderer and the listeners
 * before the stripe that set it off; the delays, not the order of calls, carry the timing.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Stripes: a row or a column that is cleared from the special block outwards.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    /// <summary>
    /// End bounds are exclusive, so cell.y to cell.y + 1 is the source's row alone.
    /// </summary>
    private void ProcessSpecialHorizontal(QV3MBlockExtInfo specialBlock)
    {
        QVCoordinate cell = specialBlock.Coord;
        ProcessStripeBlockList(cell, _board.StartX, _board.EndX, cell.y, cell.y + 1, specialBlock.DelayTime, specialBlock.BlockExtType,
            EBlockDestroyReason.Horizontal);
        _render.PlayProcessSpecialHorizontal(specialBlock.ID, cell, specialBlock.BlockType, specialBlock.BlockExtType, specialBlock.DelayTime);
        SendStripeFired(specialBlock, QvPuzzleRenderProcessorType.ProcessSpecialBlock_Horiziontal);
    }

    private void ProcessSpecialVertical(QV3MBlockExtInfo specialBlock)
    {
        QVCoordinate cell = specialBlock.Coord;
        ProcessStripeBlockList(cell, cell.x, cell.x + 1, _board.StartY, _board.EndY, specialBlock.DelayTime, specialBlock.BlockExtType,
            EBlockDestroyReason.Vertical);
        _render.PlayProcessSpecialVertical(specialBlock.ID, cell, specialBlock.BlockType, specialBlock.BlockExtType, specialBlock.DelayTime);
        SendStripeFired(specialBlock, QvPuzzleRenderProcessorType.ProcessSpecialBlock_Vertical);
    }

    /// <summary>
    /// Everything comes from the snapshot, so the message still describes the stripe after its
    /// block is gone.
    /// </summary>
    private void SendStripeFired(QV3MBlockExtInfo specialBlock, QvPuzzleRenderProcessorType renderType) => _messages.Send(new QVMsgOnSpecialPang
    {
        eSpecialRenderType = renderType,
        eBlockType = specialBlock.BlockType,
        BlockTypeExt = specialBlock.BlockExtType,
        nCordinateX = specialBlock.Coord.x,
        nCordinateY = specialBlock.Coord.y,
        fDelay = specialBlock.DelayTime,
        Value03 = specialBlock.GimmickCurrValue03,
    });

    /// <summary>Clears the rows or columns of an area and then fires the specials that were hit.</summary>
    private void ProcessStripeBlockList(QVCoordinate srcCoord, int startX, int endX, int startY, int endY, float delayTime,
        BlockTypeExt stripeType, EBlockDestroyReason reason)
    {
        bool isHorizontal = stripeType is BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal;
        // The Venaka stripes clear the same cells as the plain ones but ask for no destroy sound.
        bool isNeedSound = stripeType is BlockTypeExt.Horizontal or BlockTypeExt.Vertical;
        float interval = _timing.m_StripeDestroyIntervalPerBlock;
        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in FindStripeBlocks(srcCoord, startX, endX, startY, endY, isHorizontal))
        {
            // The flag is tested first because PassesOver may turn a cannon: a block that is to be
            // ignored must not turn.
            if (block.IsIgnoreProcessBlock() || PassesOver(block, delayTime)) continue;
            // With an interval of 0.05 and a stripe delay of 0.2, a block three cells away goes at
            // 3 * 0.05 + 0.2 = 0.35.
            float delay = StripeDistance(srcCoord, block, isHorizontal) * interval + delayTime;
            // A tapped stripe is still on the board and clears its own cell, but listing it here
            // would fire it again. The snapshot has to be taken before the next line destroys the
            // block.
            if (IsLiveSpecial(block) && block.GetCoord() != srcCoord) specials.Add(Snapshot(block, delay));
            DestroyBlockList(Single(block), delay, reason, isNeedSound);
        }
        // Waits until the whole stripe is cleared, so chained specials meet the board as the
        // stripe left it.
        ProcessSpecialBlock(specials);
    }

    /// <summary>The blocks of each row (or column) of an area: from the source to the far end, then back from beside the source to the near end.</summary>
    private List<QV3MBlock> FindStripeBlocks(QVCoordinate srcCoord, int startX, int endX, int startY, int endY, bool isHorizontal)
    {
        // For a source at x = 3 in a row from 0 to 7 (exclusive) the order is 3, 4, 5, 6, 2, 1, 0.
        // The way back starts beside the source, so no cell comes up twice.
        List<QV3MBlock> blocks = _lists.GetCurrCacheBlockList();
        if (isHorizontal)
        {
            for (int y = startY; y < endY; y++)
            {
                for (int x = srcCoord.x; x < endX; x++) AddBlockAt(x, y, blocks);
                for (int x = srcCoord.x - 1; x >= startX; x--) AddBlockAt(x, y, blocks);
            }
            return blocks;
        }

        for (int x = startX; x < endX; x++)
        {
            for (int y = srcCoord.y; y < endY; y++) AddBlockAt(x, y, blocks);
            for (int y = srcCoord.y - 1; y >= startY; y--) AddBlockAt(x, y, blocks);
        }
        return blocks;
    }

    /// <summary>
    /// Counts cells along the stripe only, without a sign, so both arms run outwards at the same
    /// pace.
    /// </summary>
    private static int StripeDistance(QVCoordinate srcCoord, QV3MBlock block, bool isHorizontal)
    {
        QVCoordinate away = block.GetCoord() - srcCoord;
        return Math.Abs(isHorizontal ? away.x : away.y);
    }
}
