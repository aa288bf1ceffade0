using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Hero skills that turn blocks into other blocks. The look and the start of the effect go to the presentation unread.</summary>
public sealed partial class QvPuzzleBlockProcess
{
    private const float ChangeInterval = 0.1f;

    /// <summary>Changes the block with this id, or a random plain block when the id is 0.</summary>
    /// <returns>The changed block, if there was one.</returns>
    public QV3MBlock? ChangeBlock(QvPuzzleChunkType chunkType, QVVector3 startWorldPosition, float startDelayTime, uint blockID, BlockType blockType,
        BlockTypeExt blockTypeExt, int hp, int value01, int value02, int value03, long createdEntityID)
    {
        QV3MBlock? block = blockID == 0 ? DrawNormalBlock(0) : _board.GetBlockByID(blockID);
        if (block == null) return null;
        SetBlock(block, new BlockChange(blockType, blockTypeExt, hp, value01, value02, value03, createdEntityID));
        ShowChange(block, chunkType, startWorldPosition, startDelayTime);
        return block;
    }

    public QV3MBlock? ChangeBlockAt(QvPuzzleChunkType chunkType, int coordX, int coordY, QVVector3 startWorldPosition, float startDelayTime,
        BlockType blockType, BlockTypeExt blockTypeExt, int hp, int value01, int value02, int value03, long createdEntityID)
    {
        QV3MBlock? block = _board.GetBlock(coordX, coordY);
        if (block == null) return null;
        CreateBlock(block, new BlockChange(blockType, blockTypeExt, hp, value01, value02, value03, createdEntityID));
        ShowChange(block, chunkType, startWorldPosition, startDelayTime);
        return block;
    }

    /// <summary>Changes a random plain block of the bottom row.</summary>
    public QV3MBlock? ChangeBlockAtBottom(QvPuzzleChunkType chunkType, QVVector3 startWorldPosition, float startDelayTime, BlockType blockType,
        BlockTypeExt blockTypeExt, int hp, int value01, int value02, int value03, long createdEntityID)
    {
        QV3MBlock? block = DrawNormalBlock(_board.MaxHeight - 1);
        if (block == null) return null;
        CreateBlock(block, new BlockChange(blockType, blockTypeExt, hp, value01, value02, value03, createdEntityID));
        ShowChange(block, chunkType, startWorldPosition, startDelayTime);
        return block;
    }

    /// <summary>Gives every block of one colour another. Stripes and covers stay what they are.</summary>
    public List<QV3MBlock> ChangeBlockSameColor(QvPuzzleChunkType chunkType, QVVector3 startWorldPosition, float startDelayTime,
        BlockType targetColor, BlockType blockType, long createdEntityID)
    {
        List<QV3MBlock> targets = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetBlockType() == targetColor && block.IsHaveBlockColor()) targets.Add(block);
        }

        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in QvPuzzleUtil.Randomize(targets))
        {
            block.SetBlockInfo(blockType, block.GetBlockTypeExt(), block.GetBlockCoveredType(), 1, createdEntityID);
            _render.PlayChangeSpecialBlock(chunkType, Snapshot(block), startWorldPosition, startDelayTime);
            changed.Add(block);
        }
        return changed;
    }

    /// <summary>Changes some random plain blocks of a colour, or of any colour when <paramref name="searchColor"/> is none.</summary>
    public List<QV3MBlock> ChangeBlocksInNormalBlock(QvPuzzleChunkType chunkType, float startDelayTime, BlockType searchColor, int changeCount,
        BlockType blockType, BlockTypeExt blockTypeExt, int hp, int value01, int value02, int value03, long createdEntityID,
        float startWorldPositionX, float startWorldPositionY)
    {
        List<QV3MBlock> candidates = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (!block.IsNormalBlock() || !block.IsHaveBlockColor()) continue;
            if (searchColor == BlockType.None || block.GetBlockType() == searchColor) candidates.Add(block);
        }
        QVPuzzleUtil.Shuffle(candidates, _random);

        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        var change = new BlockChange(blockType, blockTypeExt, hp, value01, value02, value03, createdEntityID);
        var startWorldPosition = new QVVector3(startWorldPositionX, startWorldPositionY, 0);
        for (int i = 0; i < changeCount && i < candidates.Count; i++)
        {
            CreateBlock(candidates[i], change);
            ShowChange(candidates[i], chunkType, startWorldPosition, i * ChangeInterval + startDelayTime);
            changed.Add(candidates[i]);
        }
        return changed;
    }

    /// <summary>Changes the plain blocks of the row and the column through a cell.</summary>
    public List<QV3MBlock> ChangeBlocksInNormalBlockStripeStripe(QvPuzzleChunkType chunkType, QVCoordinate srcCoord, BlockType blockType,
        BlockTypeExt blockTypeExt, int hp, int value01, int value02, int value03, float startDelayTime, float timeIntervalPerBlock,
        long createdEntityID)
    {
        List<QV3MBlock> changed = _lists.GetCurrCacheBlockList();
        var change = new BlockChange(blockType, blockTypeExt, hp, value01, value02, value03, createdEntityID);
        ChangeLine(true, _board.StartX, _board.EndX, srcCoord.y, srcCoord.y + 1);
        ChangeLine(false, srcCoord.x, srcCoord.x + 1, _board.StartY, _board.EndY);
        return changed;

        void ChangeLine(bool isHorizontal, int startX, int endX, int startY, int endY)
        {
            foreach (QV3MBlock block in FindStripeBlocks(srcCoord, startX, endX, startY, endY, isHorizontal))
            {
                if (block.IsIgnoreProcessBlock() || !block.IsNormalBlock()) continue;
                float delay = StripeDistance(srcCoord, block, isHorizontal) * timeIntervalPerBlock + startDelayTime;
                CreateBlock(block, change);
                ShowBlock(block, delay);
                changed.Add(block);
                _render.PlayChunkSetupDone(chunkType, block.GetCoord(), delay);
            }
        }
    }

    private QV3MBlock? DrawNormalBlock(int startY)
    {
        List<QV3MBlock> candidates = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetCoord().y >= startY && block.IsNormalBlock()) candidates.Add(block);
        }
        return candidates.Count == 0 ? null : candidates[_random.GetRandomRangeInt(0, candidates.Count - 1)];
    }

    private void CreateBlock(QV3MBlock block, BlockChange change)
    {
        SetBlock(block, change);
        _messages.Send(new QVMsgBlockCreate
        {
            BlockId = block.GetID(),
            BlockType = change.BlockType,
            BlocktypeExt = change.BlockTypeExt,
            LeftTurn = block.CurrRemainTurn,
        });
    }

    private void SetBlock(QV3MBlock block, BlockChange change)
    {
        block.SetBlockInfo(change.BlockType, change.BlockTypeExt, BlockCoveredType.None, change.Hp, change.CreatedEntityID);
        block.InitGimmickValue(change.Value01, change.Value02, change.Value03);
        _infoData.Register_UseTurnBlock(block);
    }

    /// <summary>Shows the change. A cannon or gatling that a skill sets up fires at once.</summary>
    private void ShowChange(QV3MBlock block, QvPuzzleChunkType chunkType, QVVector3 startWorldPosition, float delayTime)
    {
        _render.PlayChangeSpecialBlock(chunkType, Snapshot(block), startWorldPosition, delayTime);
        if (!block.IsInstallTurnProcessBlock()) return;
        QvPuzzlePropertyData timing = Timing;
        ProcessTurnExecuteBlock(block, delayTime + timing.m_ChangeRandomSpecialBlockMoveTime + timing.m_GimmickExcutionDelayOnInstall);
    }

    /// <summary>What a skill makes of a block.</summary>
    private readonly record struct BlockChange(BlockType BlockType, BlockTypeExt BlockTypeExt, int Hp, int Value01, int Value02, int Value03,
        long CreatedEntityID);
}
