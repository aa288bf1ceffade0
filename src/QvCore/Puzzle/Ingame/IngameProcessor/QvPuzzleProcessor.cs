using QvCore.Puzzle.Ingame.BlockProcess;
using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.IngameScene;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Ingame.RenderProcess;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>
/// Runs one phase of the puzzle, a step per frame, and announces its outcome on the message bus when it is left.
/// A step waits for its delay and for the presentation; the rules never do anything else with time.
/// </summary>
internal abstract class QvPuzzleProcessor
{
    private readonly IPuzzleClock _clock;
    private float _delayProcessUpdateTime;
    private float _delayProcessOverTime;

    private protected QvPuzzleProcessor(QvPuzzleProcessorType type, QvPuzzleProcessorParts parts)
    {
        PuzzleProcessorType = type;
        Board = parts.Board;
        BlockGenerator = parts.BlockGenerator;
        MatchingFinder = parts.MatchingFinder;
        BlockProcess = parts.BlockProcess;
        RenderProcess = parts.RenderProcess;
        InputController = parts.InputController;
        InfoData = parts.InfoData;
        Random = parts.Random;
        Messages = parts.Messages;
        _clock = parts.Clock;
    }

    public QvPuzzleProcessorType PuzzleProcessorType { get; }

    public bool IsEndProcess { get; private set; }

    private protected QV3MBoard Board { get; }
    private protected QVBlockGenerator BlockGenerator { get; }
    private protected QVBlockMatchingFinder MatchingFinder { get; }
    private protected QvPuzzleBlockProcess BlockProcess { get; }
    private protected QvRenderProcess RenderProcess { get; }
    private protected QvPlayerInputController InputController { get; }
    private protected QvPuzzleInfoData InfoData { get; }
    private protected QVPuzzleRandom Random { get; }
    private protected QVMessageDelivery Messages { get; }

    /// <summary>Seconds of game time, which stand still while the game is paused.</summary>
    private protected float Now => _clock.Time;

    internal void Enter(QvPuzzleProcessorArgs? args)
    {
        IsEndProcess = false;
        _delayProcessUpdateTime = 0;
        _delayProcessOverTime = 0;
        Do_Enter(args);
    }

    /// <summary>Lets the delay clock go on by a frame.</summary>
    internal void PassFrame()
    {
        // A paused game lets no delayed step through.
        if (_clock.TimeScale <= 0) _delayProcessUpdateTime = 0;
        _delayProcessUpdateTime += RenderProcess.GetDelayProcessUpdateTime();
    }

    /// <summary>Takes the next step, unless the delay or the presentation holds it back.</summary>
    internal bool TryProcess()
    {
        if (IsEndProcess || _delayProcessUpdateTime < _delayProcessOverTime || RenderProcess.IsBlockDirecting()) return false;
        _delayProcessOverTime = 0;
        Do_Process();
        return true;
    }

    internal void Exit() => Do_Exit();

    private protected virtual void Do_Enter(QvPuzzleProcessorArgs? args)
    {
    }

    private protected abstract void Do_Process();

    private protected abstract void Do_Exit();

    private protected void SetEndProcessFlag() => IsEndProcess = true;

    /// <summary>Lets the blocks fall once and fills the board up.</summary>
    private protected void FullStepDown()
    {
        if (!BlockGenerator.FullStepDown()) return;
        RenderProcess.PlayFullStepdownDirect(InfoData.FullstepDownCount);
        InfoData.IncFullstepDownCount();
    }

    private protected void ClearComboCount()
    {
        InfoData.ClearMatchComboCount();
        InfoData.ClearFullstepDownCount();
    }

    /// <summary>Resolves the player's input of this turn or, when there is none, what the last fall brought together.</summary>
    private protected bool Match() => InputController.IsUserInputed ? ProcessInputBlock() : ProcessMatchBlock() > 0;

    private bool ProcessInputBlock()
    {
        int destroyedCount = 0;
        bool isSuccess = false;
        if (InputController.IsSelectActiveCoordInputed)
        {
            isSuccess = BlockProcess.ProcessSelectBlock(InputController.SelectActiveCoord, out destroyedCount);
        }
        else
        {
            for (int i = 0; i < InputController.SwapCoordCount; i++)
            {
                isSuccess |= ProcessSwap(InputController.GetSrcSwapCoord(i), InputController.GetDestSwapCoord(i), ref destroyedCount);
            }
        }

        if (destroyedCount > 0) _delayProcessOverTime = RenderProcess.GetNormalBlockDestroySwapDelay();
        BlockProcess.ClearIgnoreMatchFalseFlagAllBlocksAndModified();
        InputController.ResetSwapInfo();
        return isSuccess;
    }

    private bool ProcessSwap(QVCoordinate source, QVCoordinate target, ref int destroyedCount)
    {
        if (BlockProcess.ProcessMergeSwapBlock(source, target)) return true;
        bool isMatched = BlockProcess.ProcessMatchSwapBlock(source, target, out int count);
        destroyedCount += count;
        return isMatched;
    }

    private int ProcessMatchBlock()
    {
        if (!BlockProcess.ProcessMatchBlock(out int normalMatchCount)) return 0;
        BlockProcess.ProcessPostBlockProcessAndClearFlagAll();
        return normalMatchCount;
    }

    /// <summary>Whether the player has a move; a tap on a special block is one.</summary>
    private protected bool IsMovePossible() => BlockProcess.IsExistMatchDepthFindAll();

    private protected void ShuffleWithFailMsg() =>
        BlockProcess.ShuffleWithFailMsg(Board.StartX, Board.EndX, Board.StartY, Board.EndY, true);

    private protected void ShuffleOnSkillUsing() =>
        BlockProcess.ShuffleOnSkillUsing(Board.StartX, Board.EndX, Board.StartY, Board.EndY, true);

    private protected static bool AreNeighbours(QVCoordinate a, QVCoordinate b) => Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y) == 1;

    private protected void SendUserInputSuccessSkill(long entityId, List<QV3MBlock>? changedBlocks = null) =>
        Messages.Send(new QVMsgUserInputSuccessSkill { EntityID = entityId, ChangedBlockInfo = changedBlocks });

    private protected void SendExecutedCommand(QvInputCommandType type, uint value1, uint value2 = 0) =>
        Messages.Send(new QVMsgExecutedUserCommandData { CommandType = type, Value1 = value1, Value2 = value2 });
}
