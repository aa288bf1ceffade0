using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Hero skills that turn blocks into other blocks. The look and the start of the effect go to the presentation unread.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private const float ChangeInterval = 0.1f;

    /// <summary>Changes the block with this id, or a random plain block when the id is 0.</summary>
    /// <returns>The changed block, if there was one.</returns>
    public QV3MBlock? ChangeBlock(uint blockId, SkillBlock change, SkillSource source)
    {
        QV3MBlock? block = blockId == 0 ? DrawNormalBlock(firstRow: 0) : _board.GetBlockByID(blockId);
        if (block == null) return null;
        SetBlock(block, change, source);
        ShowChange(block, source, source.StartDelayTime);
        return block;
    }

    public QV3MBlock? ChangeBlockAt(QVCoordinate cell, SkillBlock change, SkillSource source) => ChangeBlock(BlockAt(cell), change, source);

    /// <summary>Changes a random plain block of the bottom row, where new blocks enter.</summary>
    public QV3MBlock? ChangeBlockAtBottom(SkillBlock change, SkillSource source) => ChangeBlock(DrawNormalBlock(_board.MaxHeight - 1), change, source);

    private QV3MBlock? ChangeBlock(QV3MBlock? block, SkillBlock change, SkillSource source)
    {
        if (block == null) return null;
        CreateBlock(block, change, source);
        ShowChange(block, source, source.StartDelayTime);
        return block;
    }

    /// <summary>Gives every block of one colour another. Stripes and covers stay what they are.</summary>
    public List<QV3MBlock> ChangeBlockSameColor(BlockType fromColor, BlockType toColor, SkillSource source)
    {
        List<QV3MBlock> targets = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetBlockType() == fromColor && block.IsHaveBlockColor()) targets.Add(block);
        }

        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in QvPuzzleUtil.Randomize(targets))
        {
            // Singers and soldiers go on striking for the hero who made them.
            long owner = block.IsZeroTurnProcessBlock() ? block.created_entityID : source.CreatedEntityId;
            block.SetBlockInfo(toColor, block.GetBlockTypeExt(), block.GetBlockCoveredType(), 1, owner);
            _render.PlayChangeSpecialBlock(source.ChunkType, Snapshot(block), source.StartWorldPosition, source.StartDelayTime);
            changed.Add(block);
        }
        return changed;
    }

    /// <summary>Changes some random plain blocks of a colour, or of any colour when <paramref name="searchColor"/> is none.</summary>
    public List<QV3MBlock> ChangeBlocksInNormalBlock(BlockType searchColor, int changeCount, SkillBlock change, SkillSource source)
    {
        List<QV3MBlock> candidates = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (!block.IsNormalBlock() || !block.IsHaveBlockColor()) continue;
            if (searchColor == BlockType.None || block.GetBlockType() == searchColor) candidates.Add(block);
        }
        QVPuzzleUtil.Shuffle(candidates, _random);

        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        for (int i = 0; i < changeCount && i < candidates.Count; i++)
        {
            CreateBlock(candidates[i], change, source);
            ShowChange(candidates[i], source, i * ChangeInterval + source.StartDelayTime);
            changed.Add(candidates[i]);
        }
        return changed;
    }

    /// <summary>Changes the plain blocks of the row and the column through a cell.</summary>
    public List<QV3MBlock> ChangeBlocksInNormalBlockStripeStripe(QVCoordinate srcCoord, float secondsPerBlock, SkillBlock change, SkillSource source)
    {
        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        ChangeLine(true, _board.StartX, _board.EndX, srcCoord.y, srcCoord.y + 1);
        ChangeLine(false, srcCoord.x, srcCoord.x + 1, _board.StartY, _board.EndY);
        return changed;

        void ChangeLine(bool isHorizontal, int startX, int endX, int startY, int endY)
        {
            foreach (QV3MBlock block in FindStripeBlocks(srcCoord, startX, endX, startY, endY, isHorizontal))
            {
                if (block.IsIgnoreProcessBlock() || !block.IsNormalBlock()) continue;
                float delay = StripeDistance(srcCoord, block, isHorizontal) * secondsPerBlock + source.StartDelayTime;
                CreateBlock(block, change, source);
                ShowBlock(block, delay);
                changed.Add(block);
                _render.PlayChunkSetupDone(source.ChunkType, block.GetCoord(), delay);
            }
        }
    }

    private QV3MBlock? DrawNormalBlock(int firstRow)
    {
        List<QV3MBlock> candidates = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetCoord().y >= firstRow && block.IsNormalBlock()) candidates.Add(block);
        }
        return candidates.Count == 0 ? null : candidates[_random.GetRandomRangeInt(0, candidates.Count - 1)];
    }

    private void CreateBlock(QV3MBlock block, SkillBlock change, SkillSource source)
    {
        SetBlock(block, change, source);
        _messages.Send(new QVMsgBlockCreate
        {
            BlockId = block.GetID(),
            BlockType = change.BlockType,
            BlocktypeExt = change.BlockTypeExt,
            LeftTurn = block.CurrRemainTurn,
        });
    }

    private void SetBlock(QV3MBlock block, SkillBlock change, SkillSource source)
    {
        block.SetBlockInfo(change.BlockType, change.BlockTypeExt, BlockCoveredType.None, change.Hp, source.CreatedEntityId);
        block.InitGimmickValue(change.Value01, change.Value02, change.Value03);
        _infoData.Register_UseTurnBlock(block);
    }

    /// <summary>Shows the change. A cannon or gatling that a skill sets up fires at once.</summary>
    private void ShowChange(QV3MBlock block, SkillSource source, float delayTime)
    {
        _render.PlayChangeSpecialBlock(source.ChunkType, Snapshot(block), source.StartWorldPosition, delayTime);
        if (!block.IsInstallTurnProcessBlock()) return;
        ProcessTurnExecuteBlock(block, delayTime + _timing.m_ChangeRandomSpecialBlockMoveTime + _timing.m_GimmickExcutionDelayOnInstall);
    }
}
