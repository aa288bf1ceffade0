using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>
/// Waits for the player. It alone decides whether a swap or a tap counts, and shows a possible move when nothing happens for a while.
/// </summary>
internal sealed class QvPuzzleProcessorInputIdle : QvPuzzleProcessor
{
    private const float HintAfterSeconds = 4;

    private bool _isHintTimerOn = true;
    private float _idleSince;
    private uint _selectedBlockId;

    internal QvPuzzleProcessorInputIdle(QvPuzzleProcessorParts parts)
        : base(QvPuzzleProcessorType.InputIdle, parts)
    {
    }

    private bool IsPossibleInput => !InputController.IsCurrTurnEnd && !RenderProcess.IsBlockDirecting();

    private protected override void Do_Enter(QvPuzzleProcessorArgs? args) => ActivePossibleSwapCheckTimeInfo();

    private protected override void Do_Process()
    {
        if (!_isHintTimerOn || Now - _idleSince < HintAfterSeconds) return;
        ReActivePossibleSwapCheckTimeInfo();
        BlockProcess.ProcessPossibleMatchFindAll(Board.StartX, Board.EndX, Board.StartY, Board.EndY);
    }

    private protected override void Do_Exit()
    {
        ClearSelectBlockID();
        DeactivePossibleSwapCheckTimeInfo();
    }

    /// <summary>A drag from one block to another. While the board moves or the turn is over, it is only shown as wanted, and never made.</summary>
    public void InputSwapBlock(uint srcSwapId, uint destSwapId, bool isInputPhase = true)
    {
        if (srcSwapId == 0 || srcSwapId == destSwapId) return;
        if (isInputPhase && IsPossibleInput) ProcessInputSwap(srcSwapId, destSwapId);
        else ProcessInputSwapReserve(srcSwapId, destSwapId);
    }

    private void ProcessInputSwapReserve(uint srcSwapId, uint destSwapId)
    {
        QV3MBlock? source = Board.GetBlockByID(srcSwapId);
        QV3MBlock? target = Board.GetBlockByID(destSwapId);
        if (!IsSwapShown(source) || !IsSwapShown(target) || !AreNeighbours(source!.GetCoord(), target!.GetCoord())) return;
        RenderProcess.PlayReserveSwapDirect(srcSwapId, destSwapId, true);
    }

    private static bool IsSwapShown(QV3MBlock? block) =>
        block != null && block.GetBlockType() != BlockType.Empty && block.IsPossibleSwapBlock();

    /// <summary>Swaps two neighbours. The answer is true when the swap was tried, also when it made no match and went back.</summary>
    public bool ProcessInputSwap(uint srcSwapId, uint destSwapId)
    {
        if (srcSwapId == 0 || srcSwapId == destSwapId || !IsPossibleInput) return false;
        QVCoordinate source = Board.GetBlockCoordByID(srcSwapId);
        QVCoordinate target = Board.GetBlockCoordByID(destSwapId);
        if (!Board.IsInSwapableBlockCoord(source.x, source.y) || !Board.IsInSwapableBlockCoord(target.x, target.y)) return false;
        if (!AreNeighbours(source, target)) return false;

        if (ExecuteSwap(source, target))
        {
            InputController.AddSwapInfo(source, target);
            EndTurnByInput();
            SendExecutedCommand(QvInputCommandType.SwapBlock, srcSwapId, destSwapId);
        }
        else
        {
            InputController.ResetSwapInfo();
        }

        return true;
    }

    private bool ExecuteSwap(QVCoordinate source, QVCoordinate target)
    {
        BeginInput();
        uint sourceId = Board.GetBlock(source.x, source.y)!.GetID();
        uint targetId = Board.GetBlock(target.x, target.y)!.GetID();

        // Two special blocks that merge stay where they are; the match phase resolves them.
        if (MatchingFinder.IsPossibleMergeSwapCoord(source, target)) return true;

        if (!MatchingFinder.IsPossibleMatchSwapCoord(source, target))
        {
            RenderProcess.PlaySwapFailedDirect(sourceId, targetId);
            return false;
        }

        if (!Board.SwapBlock(source.x, source.y, target.x, target.y)) return false;
        RenderProcess.PlaySwapSuccessDirect(sourceId, targetId);
        return true;
    }

    /// <summary>
    /// A tap: it fires a special block, selects the first block of a swap, or swaps the selected block with this one.
    /// The answer is whether the tap did something other than select.
    /// </summary>
    public bool SelectBlock(uint blockId)
    {
        if (!IsPossibleInput) return false;
        QV3MBlock? block = Board.GetBlockByID(blockId);
        if (block == null) return false;

        if (block.IsPossibleSelectActiveBlock())
        {
            BeginInput();
            InputController.SetSelectInfo(block.GetCoord());
            EndTurnByInput();
            SendExecutedCommand(QvInputCommandType.SelectBlock, blockId);
            return true;
        }

        bool isEmpty = block.GetBlockType() == BlockType.Empty;
        if (isEmpty ? _selectedBlockId == 0 : !block.IsPossibleSwapBlock()) return false;

        if (_selectedBlockId == blockId || (_selectedBlockId != 0 && (ProcessInputSwap(_selectedBlockId, blockId) || isEmpty)))
        {
            ClearSelectBlockID();
            return true;
        }

        if (!block.IsCoveredBlock())
        {
            _selectedBlockId = blockId;
            RenderProcess.PlaySelectedBlockDirect(block.GetCoord());
        }

        return false;
    }

    /// <summary>A skill changes one block while the player may still move. That ends the input.</summary>
    public void ChangeBlock(uint blockId, SkillBlock block, SkillSource source)
    {
        BlockProcess.ChangeBlock(blockId, block, source);
        SetEndProcessFlag();
        SendUserInputSuccessSkill(source.CreatedEntityId);
    }

    /// <summary>From now on the player has the usual time before a move is shown.</summary>
    public void ActivePossibleSwapCheckTimeInfo()
    {
        _isHintTimerOn = true;
        _idleSince = Now;
    }

    /// <summary>The same, and what is shown now goes.</summary>
    public void ReActivePossibleSwapCheckTimeInfo()
    {
        RenderProcess.SetPossibleSwapStateOffAll();
        ActivePossibleSwapCheckTimeInfo();
    }

    /// <summary>No move is shown any more, for example while something else points at the board.</summary>
    public void DeactivePossibleSwapCheckTimeInfo()
    {
        RenderProcess.SetPossibleSwapStateOffAll();
        _isHintTimerOn = false;
    }

    /// <summary>Forgets the first half of a swap by two taps.</summary>
    public void ClearSelectBlockID()
    {
        RenderProcess.StopSelectedBlockDirect();
        _selectedBlockId = 0;
    }

    private void BeginInput()
    {
        ClearSelectBlockID();
        ReActivePossibleSwapCheckTimeInfo();
    }

    private void EndTurnByInput()
    {
        InputController.SetCurrTurnInputEnd(TurnEndType.EndTurnByInput);
        SetEndProcessFlag();
        Messages.Send(new QVMsgUserInputSuccessSwap());
    }
}
