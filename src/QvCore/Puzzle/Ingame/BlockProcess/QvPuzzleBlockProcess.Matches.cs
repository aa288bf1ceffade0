using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Matches: where a swap or a fall made them, and what is recorded of each before all of them are carried out together.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private readonly List<QVCoordinate> _matchStartCells = new(32);
    private readonly List<QV3MBlockExtInfo> _matchedBlocks = new(128);
    private readonly List<QV3MBlockExtInfo> _matchedSpecials = new(32);
    private readonly List<QV3MBlockWillMakeSpecialInfo> _specialsToMake = new(32);

    /// <summary>Resolves the matches that a swap has made, and counts their blocks; the swap itself is on the board already.</summary>
    public bool ProcessMatchSwapBlock(QVCoordinate moveSrcBlockCoord, QVCoordinate moveDstBlockCoord, out int nNormalMatchBlockCount)
    {
        nNormalMatchBlockCount = 0;
        QV3MBlock? src = BlockAt(moveSrcBlockCoord);
        QV3MBlock? dst = BlockAt(moveDstBlockCoord);
        if (src == null || dst == null) return false;

        int matchCount = 0;
        for (int i = 0; i < _finder.MatchFinderCount; i++)
        {
            QVBlockMatchBase shape = _finder.GetMatchFinderAt(i)!;
            if (RecordMatch(shape, src, moveSrcBlockCoord, moveDstBlockCoord, false)) matchCount++;
            if (RecordMatch(shape, dst, moveDstBlockCoord, moveSrcBlockCoord, false)) matchCount++;

            // Two matches by one swap raise the combo for this shape and for every smaller one after it.
            if (matchCount >= 2) IncComboCount();
        }
        return ResolveMatches(matchCount, out nNormalMatchBlockCount);
    }

    /// <summary>Resolves every match that stands on the board, as after a fall, and counts their blocks.</summary>
    public bool ProcessMatchBlock(out int nNormalMatchBlockCount)
    {
        CalcMinimumMatchBlock();
        int matchCount = 0;

        // Larger shapes come first and claim their blocks before a smaller one sees them.
        for (int i = 0; i < _finder.MatchFinderCount && _matchStartCells.Count > 0; i++)
        {
            QVBlockMatchBase shape = _finder.GetMatchFinderAt(i)!;
            foreach (QVCoordinate cell in _matchStartCells)
            {
                QV3MBlock? block = BlockAt(cell);
                if (block == null || !block.IsPossibleMatchBlock()) continue;
                if (RecordMatch(shape, block, QVCoordinate.ErrorCoord, QVCoordinate.ErrorCoord, true)) matchCount++;
            }
        }
        return ResolveMatches(matchCount, out nNormalMatchBlockCount);
    }

    /// <summary>Whether a match stands on the board.</summary>
    public bool IsExistMatchedBlockInBoard()
    {
        CalcMinimumMatchBlock();
        bool exists = _matchStartCells.Count > 0;
        _matchStartCells.Clear();
        return exists;
    }

    /// <summary>Whether the player has a move: a special block to tap or a swap that matches.</summary>
    public bool IsExistMatchDepthFindAll() => _board.IsInSelectActiveBlockSwapCoord()
        || _finder.IsExistMatchDepthFindAll(_board.StartX, _board.EndX, _board.StartY, _board.EndY);

    private void CalcMinimumMatchBlock()
    {
        _board.ClearProcessFlagsAllBlocks();
        _matchStartCells.Clear();
        _finder.FindMinimumMatchCoordList(_board.StartX, _board.EndX, _board.StartY, _board.EndY, _matchStartCells);
        _board.ClearProcessFlagsAllBlocks();
    }

    private bool RecordMatch(QVBlockMatchBase shape, QV3MBlock block, QVCoordinate moveSrc, QVCoordinate moveDst, bool isCascade)
    {
        List<QVCoordinate>? offsets = shape.FindMatchBlock(block.GetCoord(), block.GetBlockType());
        if (offsets == null) return false;
        ProcessMatchBlockList(shape, offsets, block, moveSrc, moveDst, isCascade);
        return true;
    }

    private void ProcessMatchBlockList(QVBlockMatchBase matchBase, List<QVCoordinate> matchCoordList, QV3MBlock target,
        QVCoordinate moveSrcBlock, QVCoordinate moveDstBlock, bool calcComboCount)
    {
        QVCoordinate targetCoord = target.GetCoord();
        BlockType blockType = target.GetBlockType();
        List<QV3MBlock> matched = _lists.GetCurrCacheBlockList();
        AddShape(target, matchCoordList, matched);

        QV3MBlock? carrier = _finder.FindMakeSpecielTargetBlock(moveSrcBlock, moveDstBlock, matched);
        _finder.FindAllMatchingBlockList(matchCoordList, targetCoord, matched, _lists.GetCurrCacheBlockList(), blockType);
        QV3MBlockMakeSpecialInfo? makeInfo = matchBase.GetMakableSpecialBlockExtType(targetCoord, blockType);
        bool makesSpecial = false;
        if (makeInfo != null && carrier != null && FreesAnotherBlock(matched, carrier))
        {
            makesSpecial = true;
            RecordSpecialToMake(makeInfo, carrier, matched);
        }

        int matchId = _infoData.NewMatchId();
        for (int i = 0; i < matched.Count; i++)
        {
            QV3MBlock block = matched[i];
            if (IsLiveSpecial(block)) _matchedSpecials.Add(Snapshot(block));
            block.SetIgnoreProcessBlock(true);

            QV3MBlockExtInfo snapshot = Snapshot(block);
            snapshot.MatchedLogic = matchBase.MatchType;
            snapshot.MatchedId = matchId;
            snapshot.SetNeedPlayMatchSoundFlag(i == 0);
            snapshot.SetHideDestroyEffect(makesSpecial);
            snapshot.SetWillMakeSpecialBlock(makeInfo);
            if (i == 0 && calcComboCount)
            {
                IncComboCount();
                snapshot.SetMatchComboCount(_infoData.MatchComboCount);
            }
            _matchedBlocks.Add(snapshot);
        }
    }

    /// <summary>
    /// Whether the match destroys more than the block that would carry the new special. Where unbreakable chains hold all the others,
    /// the special would complete the same match again, without end.
    /// </summary>
    private static bool FreesAnotherBlock(List<QV3MBlock> matched, QV3MBlock carrier)
    {
        foreach (QV3MBlock block in matched)
        {
            if (block != carrier && !block.IsUnBreakableCoveredTypeBlock()) return true;
        }
        return false;
    }

    private void AddShape(QV3MBlock target, List<QVCoordinate> matchCoordList, List<QV3MBlock> matched)
    {
        matched.Add(target);
        foreach (QVCoordinate offset in matchCoordList) matched.Add(BlockAt(target.GetCoord() + offset)!);
    }

    private void RecordSpecialToMake(QV3MBlockMakeSpecialInfo makeInfo, QV3MBlock carrier, List<QV3MBlock> matched)
    {
        carrier.SetMergegMark();
        QV3MBlockExtInfo snapshot = Snapshot(carrier);
        snapshot.SetBlockTypeExt(makeInfo.BlockExtType);
        makeInfo.SetTargetMakeSpecialBlockID(carrier.GetID());
        var cells = new List<QVCoordinate>(8);
        foreach (QV3MBlock block in matched) cells.Add(block.GetCoord());

        var willMake = new QV3MBlockWillMakeSpecialInfo();
        willMake.Set(snapshot, makeInfo, cells);
        _specialsToMake.Add(willMake);
    }

    private void IncComboCount()
    {
        _infoData.IncMatchComboCount();
        _messages.Send(new QVMsgComboIncrease { MatchComboCount = _infoData.MatchComboCount });
    }

    private bool ResolveMatches(int matchCount, out int matchedBlockCount)
    {
        matchedBlockCount = _matchedBlocks.Count;
        if (matchCount == 0) return false;

        ProcessMatchedDestroyBlockList();
        ProcessSpecialBlock(_matchedSpecials);
        ProcessMatchedMakeSpecialBlockList();
        ClearMatchedProcessListAll();
        return true;
    }

    private void ProcessMatchedDestroyBlockList()
    {
        // The presentation keeps the list until it has played it.
        List<QV3MBlockExtInfo> shown = _lists.GetCurrCacheBlockExtList();
        shown.AddRange(_matchedBlocks);
        var message = new QVMsgBlockDestroyInfoList();
        foreach (QV3MBlockExtInfo snapshot in shown)
        {
            QV3MBlock block = BlockAt(snapshot.Coord)!;

            // The match only lowers the cover, so a special block that fires in the same step may hit this block again.
            if (block.IsCoveredBlock()) block.SetIgnoreProcessBlock(false);
            ProcessIncreaseValue2OnAroundBlockMatch(block, 0);
            ProcessAroundDamageBlockList(block, 0);

            QV3MBlockMakeSpecialInfo? makeInfo = FindSpecialToMake(snapshot.ID);
            if (makeInfo != null)
            {
                snapshot.SetWillMakeSpecialBlockFlag(true);
                snapshot.SetWillMakeSpecialBlock(makeInfo);
            }
            if (SubBlock(snapshot, block, 0, out var info, EBlockDestroyReason.None)) message.AddData(info);
        }
        SendIfAny(message);
        _render.PlayMatchedBlockDestroyList(shown);
    }

    private QV3MBlockMakeSpecialInfo? FindSpecialToMake(uint blockId)
    {
        foreach (QV3MBlockWillMakeSpecialInfo special in _specialsToMake)
        {
            if (special.MatchExtInfo!.ID == blockId) return special.MakeSpecialInfo;
        }
        return null;
    }

    private void ProcessIncreaseValue2OnAroundBlockMatch(QV3MBlock block, float delayTime)
    {
        List<QV3MBlock> cannons = _lists.GetCurrCacheBlockList();
        _finder.FindAroundPossibleIncreaseValue2AroundBlockMatch(block, cannons);
        foreach (QV3MBlock cannon in cannons) TurnCannon(cannon, delayTime);
    }

    /// <summary>A neighbour that survives may be hit again: a box beside three matched blocks loses three hit points.</summary>
    private void ProcessAroundDamageBlockList(QV3MBlock block, float delayTime)
    {
        List<QV3MBlock> neighbours = _lists.GetCurrCacheBlockList();
        _finder.FindAroundPossibleDamageBlockList(block, neighbours);
        DestroyBlockList(neighbours, delayTime, EBlockDestroyReason.AroundDamage, true);
    }

    private void ProcessMatchedMakeSpecialBlockList()
    {
        if (_specialsToMake.Count == 0) return;
        foreach (QV3MBlockWillMakeSpecialInfo special in _specialsToMake)
        {
            QV3MBlock block = BlockAt(special.MatchExtInfo!.Coord)!;
            block.SetIgnoreProcessBlock(true);
            MakeSpecialBlock(block, special.MakeSpecialInfo!);
        }

        // A list of its own: ours is emptied before the presentation comes to play it.
        _render.PlayWillMakeSpecialBlock([.. _specialsToMake]);
    }

    private void ClearMatchedProcessListAll()
    {
        _matchedBlocks.Clear();
        _matchedSpecials.Clear();
        _specialsToMake.Clear();
    }
}
