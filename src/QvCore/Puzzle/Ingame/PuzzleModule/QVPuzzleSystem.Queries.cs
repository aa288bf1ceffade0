using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>What a driver asks the puzzle.</summary>
public abstract partial class QVPuzzleSystem
{
    /// <summary>The seed in use. It builds the same board again.</summary>
    public uint Seed => _random.GetSeed();

    public int BoardSizeX => Board.MaxWidth;

    public int BoardSizeY => Board.MaxHeight;

    public int CurrTurn => PuzzleInfoData.CurrTurn;

    public int CurrComboCount => PuzzleInfoData.MatchComboCount;

    public int GetBlockCountByBlockType(BlockType type, BlockTypeExt extType = BlockTypeExt.None) => Board.GetBlockCountByBlockType(type, extType);

    public int GetUseTurnBlockCount() => Board.GetUseTurnBlockCount();

    public int GetButterFlyBlockCount() => Board.GetButterFlyBlockCount();

    public int GetTopRechedDestroyPossibleBlockCount() => Board.GetTopRechedDestroyPossibleBlockCount();

    public int GetReplicapableBlockCount() => Board.GetReplicableblockCount();

    public bool Can_ChangeBlockAt(int coordX, int coordY)
    {
        QV3MBlock? block = Board.GetBlock(coordX, coordY);
        return block != null && block.IsNormalBlock();
    }

    public bool Can_ChangeBlockAt_Random()
    {
        foreach (QV3MBlock block in Board.BlockList)
        {
            if (block.IsNormalBlock()) return true;
        }

        return false;
    }

    /// <summary>Whether a swap or a tap counts now.</summary>
    public bool IsInputOpen => IsWaitingForInput && !renderProcess.IsBlockDirecting();

    /// <summary>The same, but the player may still have to wait for what is shown.</summary>
    /// <remarks>After a skill it may be that no phase runs at all. Then nothing speaks against a move either.</remarks>
    internal bool IsWaitingForInput => IsWaitingForMove && (_ingameProcess.IsInputPhase || IsIdle);

    /// <summary>Whether a turn has begun that has not had its move yet.</summary>
    internal bool IsWaitingForMove => CurrTurn > 0 && !PlayerInputController.IsCurrTurnEnd;

    /// <summary>Whether the driver waits between two phases. The player must not begin anything then.</summary>
    internal bool IsHeld
    {
        get => _ingameProcess.IsHeld;
        set => _ingameProcess.IsHeld = value;
    }

    private bool IsIdle => _ingameProcess.IsIdle && !IsHeld;

    /// <summary>The running phase, or null.</summary>
    internal QvPuzzleProcessor? Get_Current_Processor() => _ingameProcess.CurrentProcessor;

    /// <summary>The phases that wait, the next one first.</summary>
    internal QvPuzzleProcessorType[] GetCurrentQueueInfo() => _ingameProcess.GetProcessorQueueTypes();
}
