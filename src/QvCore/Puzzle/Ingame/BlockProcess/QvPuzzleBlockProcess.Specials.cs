using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Special blocks: the tap, the chain in which one special fires the next, and the missile.</summary>
/// <remarks>A special fires from its snapshot, because its own cell is usually empty by then.</remarks>
internal sealed partial class QvPuzzleBlockProcess
{
    private const int MaxFiredAtOnce = 100;
    private const float MissileDelay = 0.1f;

    private static readonly Comparison<QV3MBlockExtInfo> HighestExtFirst = QV3MBlockExtInfo.ExtTypeCompare;
    private static readonly Comparison<QV3MBlock> HighestBlockExtFirst = (a, b) => b.GetBlockTypeExt() - a.GetBlockTypeExt();

    /// <summary>The player taps a cell: fires the special block in it. A tap matches nothing, so the count is always 0.</summary>
    public bool ProcessSelectBlock(QVCoordinate blockCoord, out int nNormalMatchBlockCount)
    {
        nNormalMatchBlockCount = 0;
        QV3MBlock? block = BlockAt(blockCoord);
        if (block == null || !IsLiveSpecial(block)) return false;
        ProcessSpecialBlockOneBlock(Snapshot(block));
        return true;
    }

    /// <summary>Fires every special block of the board, one after the other.</summary>
    /// <returns>Whether there was one.</returns>
    public bool DestroySpecialBlockAll()
    {
        List<QV3MBlock> specials = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in FindActiveBlocks())
        {
            if (IsLiveSpecial(block)) specials.Add(block);
        }
        if (specials.Count == 0) return false;

        StableSort.Sort(specials, HighestBlockExtFirst);
        float interval = _timing.m_DestroySpecialBlockDirectTimeIntervalPerBlock;
        int fired = 0;
        for (int i = 0; i < specials.Count && i < MaxFiredAtOnce; i++)
        {
            if (ExecuteSpecialBlock(specials[i], interval * fired)) fired++;
        }
        ClearIgnoreMatchFalseFlagAllBlocksAndModified();
        return true;
    }

    /// <summary>Destroys a special block and fires it. False when an earlier one has destroyed it already.</summary>
    private bool ExecuteSpecialBlock(QV3MBlock block, float delayTime)
    {
        if (!IsLiveSpecial(block)) return false;
        block.SetIgnoreProcessBlock(true);
        QV3MBlockExtInfo special = Snapshot(block, delayTime);
        List<QV3MBlockExtInfo> hit = _lists.GetCurrCacheBlockExtList();
        hit.Add(special);
        var message = new QVMsgBlockDestroyInfoList();
        if (SubBlock(special, block, delayTime, out var info, EBlockDestroyReason.Execute)) message.AddData(info);
        _render.PlayBlockDestroyList(hit, delayTime, true);
        SendIfAny(message);
        ProcessSpecialBlockOneBlock(special);
        return true;
    }

    private void ProcessSpecialBlock(List<QV3MBlockExtInfo> specialBlockList)
    {
        StableSort.Sort(specialBlockList, HighestExtFirst);
        foreach (QV3MBlockExtInfo special in specialBlockList) ProcessSpecialBlockOneBlock(special);
    }

    private void ProcessSpecialBlockOneBlock(QV3MBlockExtInfo specialBlock)
    {
        switch (specialBlock.BlockExtType)
        {
            case BlockTypeExt.Horizontal or BlockTypeExt.VenakaHorizontal:
                ProcessSpecialHorizontal(specialBlock);
                break;
            case BlockTypeExt.Vertical or BlockTypeExt.VenakaVertical:
                ProcessSpecialVertical(specialBlock);
                break;
            case BlockTypeExt.ColorGem:
                ProcessSpecialColorGem(specialBlock);
                break;
            case BlockTypeExt.Missile:
                ProcessSpecialBlockMissle(specialBlock);
                break;
        }
    }

    /// <summary>A missile hits its own cell and the four beside it. Missiles among them go off a moment later.</summary>
    private void ProcessSpecialBlockMissle(QV3MBlockExtInfo extInfo)
    {
        QVCoordinate cell = extInfo.Coord;
        float delay = extInfo.DelayTime;
        BlockAt(cell)!.SetIgnoreProcessBlock(false);

        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        List<QV3MBlock> area = _lists.GetCurrCacheBlockList();
        ProcessAndGetSpecialAndDestroyBlockList(cell.x - 1, cell.x + 2, cell.y, cell.y + 1, specials, area, delay);
        ProcessAndGetSpecialAndDestroyBlockList(cell.x, cell.x + 1, cell.y - 1, cell.y, specials, area, delay);
        ProcessAndGetSpecialAndDestroyBlockList(cell.x, cell.x + 1, cell.y + 1, cell.y + 2, specials, area, delay);

        RemoveAt(cell, specials);
        foreach (QV3MBlockExtInfo special in specials)
        {
            if (special.BlockExtType == BlockTypeExt.Missile) special.AddDelayTime(MissileDelay);
        }

        List<QV3MBlock> missiles = _lists.GetCurrCacheBlockList();
        List<QV3MBlock> others = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in area) (block.GetBlockTypeExt() == BlockTypeExt.Missile ? missiles : others).Add(block);
        DestroyBlockList(others, delay, EBlockDestroyReason.Missile, true);
        DestroyBlockList(missiles, delay + MissileDelay, EBlockDestroyReason.MissileBlockItSelf, true);
        ProcessSpecialBlock(specials);
        _render.PlayProcessSpecialMissile(cell, delay);
    }

    /// <summary>Collects the blocks that an area effect hits, and snapshots of the specials that they fire.</summary>
    private void ProcessAndGetSpecialAndDestroyBlockList(int startX, int endX, int startY, int endY, List<QV3MBlockExtInfo> specialBlockList,
        List<QV3MBlock> destroyBlockList, float delayTime)
    {
        foreach (QV3MBlock block in FindBlocks(startX, endX, startY, endY))
        {
            if (block.IsIgnoreProcessBlock() || PassesOver(block, delayTime)) continue;
            if (IsLiveSpecial(block)) specialBlockList.Add(Snapshot(block, delayTime));
            destroyBlockList.Add(block);
        }
    }

    private static void RemoveAt(QVCoordinate cell, List<QV3MBlockExtInfo> snapshots)
    {
        for (int i = snapshots.Count - 1; i >= 0; i--)
        {
            if (snapshots[i].Coord == cell) snapshots.RemoveAt(i);
        }
    }
}
