using System.Diagnostics.CodeAnalysis;
using QvCore.Puzzle.QVMessagePack;
using BlockDestroyInfo = QvCore.Puzzle.QVMessagePack.QVMsgBlockDestroyInfoList.BlockDestroyInfo;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Damage: the one step through which every block is hit, and the lists of blocks that are hit together.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    // The input of a hit on a single block; a hit starts no further one, so one list serves all.
    private readonly List<QV3MBlock> _singleBlock = new(1);

    /// <summary>
    /// Hits a block once. The snapshot lends its match to the report, and learns of the special block that the hit makes.
    /// </summary>
    /// <returns>Whether the hit destroyed the block; the caller reports <paramref name="info"/>.</returns>
    private bool SubBlock(QV3MBlockExtInfo extInfo, QV3MBlock block, float delayTime, [NotNullWhen(true)] out BlockDestroyInfo? info,
        EBlockDestroyReason reason)
    {
        info = null;
        if (!IsHittable(block) || HitCover(block, delayTime) || WithstandsHit(block, delayTime)) return false;

        block.SetIgnoreProcessBlock(true);
        info = new BlockDestroyInfo(block, extInfo, reason, delayTime);
        if (block.IsDestroyCreateSpecialBlock())
        {
            ProcessDestroyCreateSpecialBlock(extInfo, block);
            return true;
        }

        // Blocks that their turns destroy leave the list of turn blocks in the turn phase only.
        bool leavesTurnList = block.IsUseTurnBlock() && !block.IsDestroyByTurnBlock();
        _board.SubBlock(block);
        if (leavesTurnList) _infoData.Unregister_UseTurnBlock(block);
        return true;
    }

    /// <summary>Hits the board's block at the snapshot's cell.</summary>
    private bool SubBlock(QV3MBlockExtInfo extInfo, float delayTime, [NotNullWhen(true)] out BlockDestroyInfo? info, EBlockDestroyReason reason) =>
        SubBlock(extInfo, BlockAt(extInfo.Coord)!, delayTime, out info, reason);

    /// <summary>Empty cells take no hit, nor do the holes of a stage map: an emptied hole would fill with blocks.</summary>
    private static bool IsHittable(QV3MBlock block) => QV3MBlockUtil.IsFallKind(block.GetBlockType());

    /// <summary>Whether a cover took the hit. The hit that breaks a cover never reaches the block under it.</summary>
    private bool HitCover(QV3MBlock block, float delayTime)
    {
        BlockCoveredType cover = block.GetBlockCoveredType();
        if (cover == BlockCoveredType.None) return false;
        if (cover == BlockCoveredType.ChainUnbroken)
        {
            _render.PlayAnimation(block.GetID(), cover, delayTime);
            return true;
        }

        if (cover == BlockCoveredType.SpiderWeb) _infoData.SetSpiderPropDamaged();
        if (block.PropCurrHP < 1) return false;
        block.ModPropCurrHP(-1);
        PlayCoveredBlockDestroySound(cover, delayTime);
        if (block.PropCurrHP == 0) block.ClearPropInfo();
        return true;
    }

    private bool WithstandsHit(QV3MBlock block, float delayTime)
    {
        BlockTypeExt ext = block.GetBlockTypeExt();
        if (!block.IsHpBlock()) return false;
        if (ext == BlockTypeExt.Swamp) _infoData.SetSwampDamaged();
        if (block.CurrHp < 1) return false;
        block.ModCurrHP(-1);
        if (ext != BlockTypeExt.Swamp)
        {
            _render.PlayHpDecreaseFx(ext, block.GetCoord(), delayTime);
            PlayBlockDestroySound(ext, block.CurrHp, block.CurrRemainTurn, delayTime);
        }
        return block.CurrHp > 0;
    }

    /// <summary>Turns a broken bag or oak into a random special block.</summary>
    private void ProcessDestroyCreateSpecialBlock(QV3MBlockExtInfo blockExtInfo, QV3MBlock block)
    {
        var makeInfo = new QV3MBlockMakeSpecialInfo();
        var color = (BlockType)_random.GetRandomRangeInt((int)BlockType.Red, (int)BlockType.Blue);
        var ext = (BlockTypeExt)_random.GetRandomRangeInt((int)BlockTypeExt.Horizontal, (int)BlockTypeExt.Missile);
        makeInfo.Set(color, ext);
        blockExtInfo.SetWillMakeSpecialBlockFlag(true);
        blockExtInfo.SetWillMakeSpecialBlock(makeInfo);
        MakeSpecialBlock(block, makeInfo);
    }

    private void MakeSpecialBlock(QV3MBlock block, QV3MBlockMakeSpecialInfo makeInfo)
    {
        block.SetBlockInfo(makeInfo.BlockType, makeInfo.BlockExtType, BlockCoveredType.None, 1, 0);
        _messages.Send(new QVMsgOnMakeSpecialBlock { BlockTypeExt = makeInfo.BlockExtType, Coordinate = block.GetCoord() });
    }

    /// <summary>Hits every block of a list once, shows it and reports what was destroyed.</summary>
    public void DestroyBlockList(List<QV3MBlock> destroyBlockList, float delayTime, EBlockDestroyReason reason, bool isNeedSound)
    {
        if (destroyBlockList.Count == 0) return;
        var message = new QVMsgBlockDestroyInfoList();
        List<QV3MBlockExtInfo> hit = HitBlocks(destroyBlockList, delayTime, reason, message.BlockDestroyInfos);
        _render.PlayBlockDestroyList(hit, delayTime, isNeedSound);
        SendIfAny(message);
    }

    /// <summary>The same, for a caller that reports several lists in one message.</summary>
    public void DestroyBlockList(List<QV3MBlock> destroyBlockList, float delayTime, EBlockDestroyReason reason, List<BlockDestroyInfo> destroyInfos)
    {
        if (destroyBlockList.Count == 0) return;
        _render.PlayBlockDestroyList(HitBlocks(destroyBlockList, delayTime, reason, destroyInfos), delayTime, true);
    }

    private List<QV3MBlockExtInfo> HitBlocks(List<QV3MBlock> blocks, float delayTime, EBlockDestroyReason reason, List<BlockDestroyInfo> destroyInfos)
    {
        List<QV3MBlockExtInfo> hit = _lists.GetCurrCacheBlockExtList();
        foreach (QV3MBlock block in blocks)
        {
            if (!IsHittable(block) || block.IsIgnoreProcessBlock()) continue;
            QV3MBlockExtInfo snapshot = Snapshot(block);
            hit.Add(snapshot);
            if (SubBlock(snapshot, block, delayTime, out BlockDestroyInfo? info, reason)) destroyInfos.Add(info);
        }
        return hit;
    }

    private List<QV3MBlock> Single(QV3MBlock block)
    {
        _singleBlock.Clear();
        _singleBlock.Add(block);
        return _singleBlock;
    }

    private void SendIfAny(QVMsgBlockDestroyInfoList message)
    {
        if (message.BlockDestroyInfos.Count > 0) _messages.Send(message);
    }
}
