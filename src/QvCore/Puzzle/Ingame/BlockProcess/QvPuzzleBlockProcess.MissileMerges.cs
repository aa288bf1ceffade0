/*
 * Handles the merges in which a missile meets a stripe or a colour gem. Both handlers choose an
 * area and pass it to ConvertToMissiles, which sorts the targets by distance, converts them on a
 * rhythm, turns the merged blocks last, and then destroys the targets and fires the missiles. Live
 * blocks change along the way, so the lists hold snapshots taken at the moment each one is needed.
 * The time of the last conversion links the two phases: destruction and firing are both counted
 * from it.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Merges with a missile: blocks turn into missiles, nearest first, and then all of them go off one after the other.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    /// <summary>A stripe and a missile turn the row or column of the destination into missiles.</summary>
    private void MergeStripeAndMissile(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        QVCoordinate cell = dest.Coord;
        bool isHorizontal = IsEither(src, dest, BlockTypeExt.Horizontal);
        // Tells whether the source lies in the row or column to be converted. With a horizontal
        // stripe, a source at (3, 5) and a destination at (3, 4) lie in different rows, so the
        // source is removed on its own; a source at (2, 4) is converted with the row.
        bool isOnLine = isHorizontal ? src.Coord.y == cell.y : src.Coord.x == cell.x;
        if (!isOnLine)
        {
            var message = new QVMsgBlockDestroyInfoList();
            if (SubBlock(src, mergeTime, out var info, EBlockDestroyReason.MergedMissileNotCreateAttack)) message.AddData(info);
            _messages.Send(message);
        }

        // The line begins at cell 0, wherever the active board begins.
        List<QV3MBlock> line = isHorizontal
            ? FindBlocks(0, _board.EndX, cell.y, cell.y + 1)
            : FindBlocks(cell.x, cell.x + 1, 0, _board.EndY);
        // BlockType.None switches the colour filter off. The source is converted only when it is
        // on the line, since otherwise it has just been removed.
        ConvertToMissiles(src, dest, line, BlockType.None, isOnLine, mergeTime);
    }

    /// <summary>A colour gem and a missile turn every block of the source's colour into a missile.</summary>
    private void MergeColorGemAndMissile(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, float mergeTime)
    {
        // The source goes at once and the destination at the merge time. The colour used below
        // comes from the src snapshot, so it outlasts the removal.
        DestroyMerged(src, 0, dest, mergeTime, EBlockDestroyReason.MergedMissileNotCreateAttack);
        ConvertToMissiles(src, dest, FindBlocks(0, _board.EndX, 0, _board.EndY), src.BlockType, false, mergeTime);
    }

    /// <summary>Turns the blocks of one colour, or of all when it is none, into missiles of the source's colour and fires them.</summary>
    private void ConvertToMissiles(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, List<QV3MBlock> area, BlockType checkBlockColor,
        bool includeSrcBlock, float delayTime)
    {
        List<QV3MBlockExtInfo> targets = FindMissileTargets(src, dest, area, checkBlockColor);
        List<QV3MBlockExtInfo> missiles = _lists.GetCurrCacheBlockExtList();
        List<QV3MBlockExtInfo> changes = _lists.GetCurrCacheBlockExtList();

        // Every target takes a beat, even one that neither branch below converts, such as a
        // reinforced block.
        HitRhythm change = GetGemRhythm();
        float last = 0;
        foreach (QV3MBlockExtInfo target in targets)
        {
            QV3MBlock block = BlockAt(target.Coord)!;
            change.Advance();
            // Holds the time of the latest conversion. If Elapsed reads 0.1, 0.2 and 0.3 with a
            // delayTime of 0.5, it ends at 0.8.
            last = Math.Max(change.Elapsed + delayTime, last);
            if (block.IsNormalBlock())
            {
                MakeMissile(block, src.BlockType, BlockCoveredType.None);
                // Taken after the conversion, so that ProcessSpecialBlock receives a missile and
                // not the former plain block.
                missiles.Add(Snapshot(block));
            }
            else if (block.IsCoveredBlock() && block.IsHaveBlockColor() && block.GetBlockTypeExt() == BlockTypeExt.Normal)
            {
                // It stays under its cover and does not fire now.
                MakeMissile(block, src.BlockType, block.GetBlockCoveredType());
            }
            ShowBlock(block, change.Elapsed + delayTime);
            AddChange(block, change.Elapsed + delayTime, change.Elapsed, changes);
        }

        // Source before destination, so the destination is the last in the list to fire.
        if (includeSrcBlock) ConvertMergedBlock(src, src.BlockType, delayTime, last, change.Elapsed, missiles, changes);
        ConvertMergedBlock(dest, src.BlockType, delayTime, last, change.Elapsed, missiles, changes);

        // A fresh rhythm starts from the last conversion, so no missile fires while blocks are
        // still turning. Its beats count only the blocks in missiles, which leaves out those under
        // a cover.
        HitRhythm firing = GetGemRhythm();
        foreach (QV3MBlockExtInfo missile in missiles)
        {
            firing.Advance();
            missile.SetDelayTime(last + firing.Elapsed);
        }

        // The missiles can still fire after this because their list holds snapshots.
        DestroyConverted(src, dest, targets, last);
        ProcessSpecialBlock(missiles);
        _render.PlayProcessMergeSpecialMissile(src.BlockType, dest, changes, delayTime);
    }

    /// <summary>
    /// Picks the blocks of the area to convert or hit, nearest to the destination first. The ignore
    /// mark and the colour filter apply to the merged cells too; past those, a merged cell is
    /// accepted whatever its type.
    /// </summary>
    private List<QV3MBlockExtInfo> FindMissileTargets(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, List<QV3MBlock> area, BlockType checkBlockColor)
    {
        List<QV3MBlockExtInfo> targets = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in area)
        {
            if (block.IsIgnoreProcessBlock() || (checkBlockColor != BlockType.None && block.GetBlockType() != checkBlockColor)) continue;
            bool isTarget = block.IsNormalBlock() || block.IsCoveredBlock() || block.GetBlockTypeExt() == BlockTypeExt.Reinforced;
            if (isTarget || IsMergedCell(block.GetCoord(), src, dest)) AddTarget(block, ToVector(dest.Coord), targets);
        }
        // A stable sort leaves blocks at equal distance in the order of the area, which keeps the
        // sequence repeatable.
        StableSort.Sort(targets, NearestFirst);
        return targets;
    }

    /// <summary>The two merged blocks turn last, whatever they were.</summary>
    private void ConvertMergedBlock(QV3MBlockExtInfo merged, BlockType color, float delayTime, float last, float directingTime,
        List<QV3MBlockExtInfo> missiles, List<QV3MBlockExtInfo> changes)
    {
        // Set before the early return, so the snapshot carries this time to the later render calls
        // even when its block is skipped.
        merged.SetDelayTime(last);
        QV3MBlock block = BlockAt(merged.Coord)!;
        if (block.IsIgnoreProcessBlock()) return;
        MakeMissile(block, color, BlockCoveredType.None);
        missiles.Add(Snapshot(block));
        // The change starts at the merge time and its directing time spans the whole conversion
        // run. A merged cell that was also a target thus has two entries in changes.
        AddChange(block, delayTime, directingTime, changes);
    }

    private static void MakeMissile(QV3MBlock block, BlockType color, BlockCoveredType cover) =>
        block.SetBlockInfo(color, BlockTypeExt.Missile, cover, 1, 0);

    /// <summary>
    /// Must run after the block is converted, because the snapshot records its state at this
    /// moment.
    /// </summary>
    private void AddChange(QV3MBlock block, float delayTime, float directingTime, List<QV3MBlockExtInfo> changes)
    {
        QV3MBlockExtInfo change = Snapshot(block, delayTime);
        change.SetDirectingTime(directingTime);
        changes.Add(change);
    }

    /// <summary>
    /// Destroys the targets one beat apart, nearest first, and gathers the results in one message.
    /// The merged cells get their own reason, which sets them apart from the blocks they converted.
    /// </summary>
    private void DestroyConverted(QV3MBlockExtInfo src, QV3MBlockExtInfo dest, List<QV3MBlockExtInfo> targets, float startTime)
    {
        var message = new QVMsgBlockDestroyInfoList();
        HitRhythm rhythm = GetGemRhythm();
        foreach (QV3MBlockExtInfo target in targets)
        {
            rhythm.Advance();
            EBlockDestroyReason reason = IsMergedCell(target.Coord, src, dest) ? EBlockDestroyReason.MergedMissileBlock : EBlockDestroyReason.Missile;
            DestroyBlockList(Single(BlockAt(target.Coord)!), startTime + rhythm.Elapsed, reason, message.BlockDestroyInfos);
        }
        SendIfAny(message);
    }

    /// <summary>
    /// Compares cells and not types, because by the time of destruction the merged blocks may
    /// already have become missiles.
    /// </summary>
    private static bool IsMergedCell(QVCoordinate cell, QV3MBlockExtInfo src, QV3MBlockExtInfo dest) => cell == src.Coord || cell == dest.Coord;
}
