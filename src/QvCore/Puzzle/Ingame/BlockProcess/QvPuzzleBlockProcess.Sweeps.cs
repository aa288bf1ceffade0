namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Sweeps: all blocks of one sort are destroyed, nearest first and faster and faster. A colour gem does it, and so do two hero skills.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private static readonly Comparison<QV3MBlockExtInfo> NearestFirst = QV3MBlockExtInfo.DistanceCompare;

    private void ProcessSpecialColorGem(QV3MBlockExtInfo specialBlock)
    {
        List<QV3MBlockExtInfo> found = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in FindActiveBlocks())
        {
            if (block.IsIgnoreProcessBlock() || block.GetBlockType() != specialBlock.BlockType) continue;
            if (block.IsPossibleDamageBySpecialBlockEffects()) AddTarget(block, ToVector(specialBlock.Coord), found);
        }

        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        List<QV3MBlockExtInfo> destroyed = DestroyNearestFirst(found, GetGemRhythm(), specialBlock.DelayTime, _timing.m_CandyBlockDestroyDelayTime,
            EBlockDestroyReason.ColorGem, false, specials);

        // A tapped gem is still on the board and hits itself.
        RemoveAt(specialBlock.Coord, specials);
        ProcessSpecialBlock(specials);
        _render.PlayProcessSpecialColorGem(specialBlock, destroyed, specialBlock.DelayTime);
    }

    /// <summary>A skill destroys every block of one colour, from the middle of the board outwards. Colour gems stay.</summary>
    public void Process_DestroySameColorBlock(BlockType targetBlockType)
    {
        var centre = new QVVector2(_board.MaxWidth * 0.5f, _board.MaxHeight * 0.5f);
        List<QV3MBlockExtInfo> found = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in FindActiveBlocks())
        {
            if (block.IsIgnoreProcessBlock() || block.GetBlockType() != targetBlockType || PassesOver(block, 0)) continue;
            AddTarget(block, centre, found);
        }
        DestroyBySkill(found, GetGemRhythm(), true);
    }

    /// <summary>A skill destroys every block with one of the given extensions, from a cell outwards.</summary>
    public void Process_DestroySameExtBlock(BlockTypeExt[] targetBlockTypeExts, QVCoordinate centerCoordinate, float destroyInterval,
        float destroyIntervalAcc)
    {
        List<QV3MBlockExtInfo> found = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in FindActiveBlocks())
        {
            if (block.IsIgnoreProcessBlock() || !block.IsPossibleDamageBySpecialBlockEffects()) continue;
            if (Array.IndexOf(targetBlockTypeExts, block.GetBlockTypeExt()) >= 0) AddTarget(block, ToVector(centerCoordinate), found);
        }
        DestroyBySkill(found, new HitRhythm(destroyInterval, destroyIntervalAcc), false);
    }

    private void DestroyBySkill(List<QV3MBlockExtInfo> found, HitRhythm rhythm, bool sparesColorGems)
    {
        List<QV3MBlockExtInfo> specials = _lists.GetCurrCacheBlockExtList();
        List<QV3MBlockExtInfo> destroyed = DestroyNearestFirst(found, rhythm, 0, 0, EBlockDestroyReason.ThroughSkill, sparesColorGems, specials);
        ProcessSpecialBlock(specials);
        _render.PlayDestroySameColorBlock(destroyed, 0);
    }

    private HitRhythm GetGemRhythm()
    {
        return new HitRhythm(_timing.m_CandyBlockDirectionPerTime, _timing.m_CandyBlockDirectionPerTimeAcceleration);
    }

    private void AddTarget(QV3MBlock block, QVVector2 centre, List<QV3MBlockExtInfo> found)
    {
        QV3MBlockExtInfo snapshot = Snapshot(block);
        snapshot.SetDistance(QVVector2.DistanceMagnitude(centre, ToVector(snapshot.Coord)));
        found.Add(snapshot);
    }

    private static QVVector2 ToVector(QVCoordinate cell) => new(cell.x, cell.y);

    /// <summary>
    /// Destroys the blocks one after the other and adds the specials among them to a list. <paramref name="hitDelay"/> is the time
    /// between the effect that reaches a block and the block's end.
    /// </summary>
    private List<QV3MBlockExtInfo> DestroyNearestFirst(List<QV3MBlockExtInfo> found, HitRhythm rhythm, float delayTime, float hitDelay,
        EBlockDestroyReason reason, bool sparesColorGems, List<QV3MBlockExtInfo> specials)
    {
        StableSort.Sort(found, NearestFirst);
        List<QV3MBlockExtInfo> destroyed = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlockExtInfo target in found)
        {
            QV3MBlock block = BlockAt(target.Coord)!;
            rhythm.Advance();
            if (IsLiveSpecial(block))
            {
                if (sparesColorGems && block.GetBlockTypeExt() == BlockTypeExt.ColorGem) continue;
                specials.Add(Snapshot(block, rhythm.Elapsed + delayTime + hitDelay));
            }
            DestroyBlockList(Single(block), rhythm.Elapsed + delayTime + hitDelay, reason, true);
            target.SetDirectingTime(rhythm.Elapsed);
            destroyed.Add(target);
        }
        return destroyed;
    }
}
