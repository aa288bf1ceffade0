/*
 * Resolves a swap of two special blocks into one combined effect. ProcessMergeSwapBlock asks the
 * finder whether the pair merges, takes a snapshot of both blocks and passes them to a dispatcher
 * that picks a handler by the pair of types. The handlers here remove the two blocks, start the
 * visuals and clear cells around the destination, with the merge time as the base of their delays.
 * They change the live blocks through BlockAt, while the snapshots still tell the type, colour and
 * cell that each block had at the swap.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>
/// Merges: two special blocks swapped into each other make a stronger effect around the cell that the player moved to.
/// The blocks themselves stay in their cells until the merge destroys them.
/// </summary>
internal sealed partial class QvPuzzleBlockProcess
{
    /// <summary>Merges the blocks of two cells when both are specials that merge.</summary>
    public bool ProcessMergeSwapBlock(QVCoordinate moveSrcBlockCoord, QVCoordinate moveDstBlockCoord)
    {
        if (!_finder.IsPossibleMergeSwapCoord(moveSrcBlockCoord, moveDstBlockCoord)) return false;
        // The snapshots come before any handler runs, because the handlers still need the types
        // and colours after the blocks are gone. The finder's check must come first, since both
        // cells are taken to hold a block.
        ProcessMergedSpecialBlock(Snapshot(BlockAt(moveSrcBlockCoord)!), Snapshot(BlockAt(moveDstBlockCoord)!));
        return true;
    }

    private void ProcessMergedSpecialBlock(QV3MBlockExtInfo src, QV3MBlockExtInfo dest)
    {
        float mergeTime = _timing.GetTotalMergeDirectTime();
        // Stays 0 for pairs that show their success at once; two stripes or two colour gems hold
        // it back until the merge time.
        float showDelay = 0;
        // The patterns name the lower enum value first, so they need both stripes to rank below
        // ColorGem and ColorGem below Missile. If the enum were reordered, a mixed pair could
        // match no case: nothing would be cleared, yet the success visual and the end message
        // would still go out.
        switch (Order(src.BlockExtType, dest.BlockExtType))
        {
            case (BlockTypeExt.Horizontal or BlockTypeExt.Vertical, BlockTypeExt.Horizontal or BlockTypeExt.Vertical):
                MergeStripes(src, dest, mergeTime);
                showDelay = mergeTime;
                break;
            case (BlockTypeExt.ColorGem, BlockTypeExt.ColorGem):
                MergeColorGems(src, dest, mergeTime);
                showDelay = mergeTime;
                break;
            case (BlockTypeExt.Horizontal or BlockTypeExt.Vertical, BlockTypeExt.ColorGem):
                MergeStripeAndColorGem(src, dest, mergeTime);
                break;
            case (BlockTypeExt.Horizontal or BlockTypeExt.Vertical, BlockTypeExt.Missile):
                MergeStripeAndMissile(src, dest, mergeTime);
                break;
            case (BlockTypeExt.ColorGem, BlockTypeExt.Missile):
                MergeColorGemAndMissile(src, dest, mergeTime);
                break;
            case (BlockTypeExt.Missile, BlockTypeExt.Missile):
                MergeMissiles(src, dest, mergeTime);
                break;
        }
        _render.PlayMergeSuccess(src, dest, showDelay);
        // The types go out in swap order, not in the sorted order of the switch, and the merge
        // time is the delay of the sending itself.
        _messages.Send(new QVMsgEndMergeBlock
        {
            extType1 = src.BlockExtType,
            extType2 = dest.BlockExtType,
            CoordX = dest.Coord.x,
            CoordY = dest.Coord.y,
        }, mergeTime);
    }

    /// <summary>
    /// Makes the direction of the swap irrelevant to the dispatcher: a missile moved onto a
    /// horizontal stripe gives (Horizontal, Missile), just as the reverse swap does.
    /// </summary>
    private static (BlockTypeExt Low, BlockTypeExt High) Order(BlockTypeExt a, BlockTypeExt b) => a <= b ? (a, b) : (b, a);

    /// <summary>Two stripes clear a row and a column.</summary>
    private void MergeStripes(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        const EBlockDestroyReason reason = EBlockDestroyReason.Stripe_Horizontal_Vertical;
        QVCoordinate cell = dest.Coord;
        DestroyMerged(src, mergeTime, dest, mergeTime, reason);
        _render.PlayProcessMergeStripeStripe(src.BlockType, cell, mergeTime);
        SendMergeFired(QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeStripe, src.BlockType, cell, mergeTime);
        // Upper bounds are exclusive. For a destination of (3, 4) the first call covers y from 4
        // to 5, which is row 4 alone, and the second covers x from 3 to 4, which is column 3
        // alone.
        ProcessStripeBlockList(cell, _board.StartX, _board.EndX, cell.y, cell.y + 1, mergeTime, BlockTypeExt.Horizontal, reason);
        ProcessStripeBlockList(cell, cell.x, cell.x + 1, _board.StartY, _board.EndY, mergeTime, BlockTypeExt.Vertical, reason);
    }

    /// <summary>Two colour gems destroy the whole board, from the destination outwards.</summary>
    private void MergeColorGems(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        const EBlockDestroyReason reason = EBlockDestroyReason.Bomb_ColorGem_ColorGem;

        // The wave passes over the two gems; they go at its end.
        BlockAt(src.Coord)!.SetIgnoreProcessBlock(true);
        BlockAt(dest.Coord)!.SetIgnoreProcessBlock(true);
        _render.PlayProcessMergeColorGemColorGem(dest.Coord, mergeTime);

        float timePerCell = _timing.m_CandyxCandyDirectIntervalByDistance;
        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in FindActiveBlocks())
        {
            // The mark set above keeps the two gems out of this loop; DestroyMerged handles them
            // afterwards.
            if (block.IsIgnoreProcessBlock() || PassesOver(block, mergeTime)) continue;
            // The delay grows with the distance from the destination: a block at distance 5 goes
            // at five times timePerCell plus the merge time.
            float delay = QVVector2.DistanceMagnitude(ToVector(dest.Coord), ToVector(block.GetCoord())) * timePerCell + mergeTime;
            // The snapshot has to precede the destruction on the next line, so that it records the
            // special as it was. Specials are only collected here and go off after the loop, each
            // with the delay at which the wave reaches it.
            if (IsLiveSpecial(block)) specials.Add(Snapshot(block, delay));
            DestroyBlockList(Single(block), delay, reason, true);
        }
        ProcessSpecialBlock(specials);
        // The gems come last in call order, but their delay is the plain merge time, the same that
        // a block at distance zero would get.
        DestroyMerged(dest, mergeTime, src, mergeTime, reason);
    }

    /// <summary>A stripe and a colour gem clear three rows or three columns.</summary>
    private void MergeStripeAndColorGem(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        const EBlockDestroyReason reason = EBlockDestroyReason.BigStripe_ColorGem;
        QVCoordinate cell = dest.Coord;
        // The other block of the pair is a colour gem, so false means that the stripe is vertical.
        bool isHorizontal = IsEither(src, dest, BlockTypeExt.Horizontal);
        // The merged pair goes at the merge time, and the three lines follow later by the stripe
        // start time.
        float startTime = _timing.m_StripeBombStartTime + mergeTime;
        DestroyMerged(src, mergeTime, dest, mergeTime, reason);
        // With cell.y at 4 the range from 3 to 6 covers rows 3, 4 and 5; the vertical branch does
        // the same with columns.
        if (isHorizontal)
            ProcessStripeBlockList(cell, _board.StartX, _board.EndX, cell.y - 1, cell.y + 2, startTime, BlockTypeExt.Horizontal, reason);
        else
            ProcessStripeBlockList(cell, cell.x - 1, cell.x + 2, _board.StartY, _board.EndY, startTime, BlockTypeExt.Vertical, reason);

        // The visual is given the merge time, while the message carries the later start time of
        // the lines.
        _render.PlayProcessMergeStripeColorGem(src, dest, src.BlockType, cell, mergeTime, isHorizontal);
        SendMergeFired(isHorizontal
            ? QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeColorGem_Horiziontal
            : QvPuzzleRenderProcessorType.ProcessSpecialBlockMerge_StripeColorGem_Vertiacal, src.BlockType, cell, startTime);
    }

    /// <summary>Two missiles destroy the square of nine cells around the destination.</summary>
    private void MergeMissiles(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        QVCoordinate cell = dest.Coord;

        // Both missiles count for the colour that the player moved.
        BlockAt(cell)!.SetBlockType(src.BlockType);
        // Has to follow the recolouring, which changes only the live block; the dest snapshot
        // keeps its former colour.
        DestroyMerged(src, mergeTime, dest, mergeTime, EBlockDestroyReason.MissileMissleMergedBlock);
        _render.PlayProcessMergeMissileMissile(cell, mergeTime);

        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        List<QV3MBlock> area = _lists.GetCurrCacheBlockList();
        // For a destination of (4, 4) this covers x and y from 3 up to but not including 6. One
        // call fills both lists: the specials, which go off below, and the blocks to destroy
        // directly.
        ProcessAndGetSpecialAndDestroyBlockList(cell.x - 1, cell.x + 2, cell.y - 1, cell.y + 2, specials, area, mergeTime);
        DestroyBlockList(area, mergeTime, EBlockDestroyReason.Missile, true);
        ProcessSpecialBlock(specials);
    }

    private static bool IsEither(QV3MBlockExtInfo a, QV3MBlockExtInfo b, BlockTypeExt ext) => a.BlockExtType == ext || b.BlockExtType == ext;

    /// <summary>
    /// Removes both blocks in the given order and reports them in one message. A block for which
    /// SubBlock returns false adds no entry.
    /// </summary>
    private void DestroyMerged(QV3MBlockExtInfo first, float firstDelay, QV3MBlockExtInfo second, float secondDelay, EBlockDestroyReason reason)
    {
        var message = new QVMsgBlockDestroyInfoList();
        if (SubBlock(first, firstDelay, out var info, reason)) message.AddData(info);
        if (SubBlock(second, secondDelay, out info, reason)) message.AddData(info);
        SendIfAny(message);
    }

    /// <summary>
    /// The delay travels inside the message as fDelay, unlike that of the end message, which is an
    /// argument of Send.
    /// </summary>
    private void SendMergeFired(QvPuzzleRenderProcessorType renderType, BlockType color, QVCoordinate cell, float delayTime) =>
        _messages.Send(new QVMsgOnSpecialPang
        {
            eSpecialRenderType = renderType,
            eBlockType = color,
            nCordinateX = cell.x,
            nCordinateY = cell.y,
            fDelay = delayTime,
        });
}
