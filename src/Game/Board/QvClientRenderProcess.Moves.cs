/*
 * Takes the rules' reports of selections, swaps, hints, falls and shuffles. Most become queued
 * events, but the selection mark and the clearing of hints act on the view or the blocks at once
 * and never make the rules wait. Swaps that the player tries out are first checked against the
 * blocks' own state, so that a moving block is not sent off twice.
 */
using Game.Board.Blocks;
using Game.Board.Events;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board;

/// <summary>Selections, swaps, hints, falls and shuffles.</summary>
public sealed partial class QvClientRenderProcess
{
    private const float StartFallTimeScale = 1.5f;

    public override void PlaySelectedBlockDirect(QVCoordinate blockCoord)
    {
        // This bypasses the queue, so it has to check the ignore switch itself.
        // StopSelectedBlockDirect has no such check, so a mark shown earlier can still be taken
        // away.
        if (!_isIgnoring) _services.MainView.PlaySelectedBlockDirect(_services.Cells.ConvertCellPosToWorldPosition(blockCoord));
    }

    public override void StopSelectedBlockDirect() => _services.MainView.StopSelectedBlockDirect();

    public override bool PlayReserveSwapDirect(uint srcID, uint destID, bool isForward)
    {
        // Both blocks must be at rest. The result tells just that: it is true even if skipping
        // then drops the event.
        if (!IsAtRest(srcID) || !IsAtRest(destID)) return false;
        QueueEvenIfIgnoring<QvPuzzleRenderProcessorDataReserveSwap>()?.Set(srcID, destID, isForward);
        return true;
    }

    public void PlayReserveSwapSuccessDirect(uint srcID, uint destID) => Queue<QvPuzzleRenderProcessorDataReserveSwapSuccess>()?.Set(srcID, destID);

    public override void PlaySwapSuccessDirect(uint srcID, uint destID, float delay = 0, bool isCatHand = false) =>
        Queue<QvPuzzleRenderProcessorDataSwapSuccess>(delay)?.Set(srcID, destID, isCatHand);

    /// <summary>Blocks that stand fast rattle and are heard, too: that says why nothing moves.</summary>
    public override void PlaySwapFailedDirect(uint srcID, uint destID)
    {
        if (IsAtRest(srcID) && IsAtRest(destID)) Queue<QvPuzzleRenderProcessorDataSwapFailed>()?.Set(srcID, destID);
    }

    /// <summary>
    /// A block that is not drawn counts as not at rest, because the pattern fails on null.
    /// </summary>
    private bool IsAtRest(uint id) => RenderBlockManager.GetRenderBlock(id) is { IsDirecting: false, IsReserveDirecting: false };

    public override void PlayMoveBlockCoordDirect(uint srcId, int destX, int destY, float delay = 0) =>
        Queue<QvPuzzleRenderProcessorDataMoveBlockCoord>(delay)?.Set(srcId, new QVCoordinate(destX, destY));

    public override void PlayPossibleMatchUI(
        QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> possibleMatchCoordList, QVBlockMatchType matchType, bool isActiveSelectBlock)
    {
        // With hints off no event is queued, so the board is not marked as directing for them.
        if (ShowsHints) Queue<QvPuzzleRenderProcessorDataPossibleMatch>()?.Set(srcCell, destCell, possibleMatchCoordList, isActiveSelectBlock);
    }

    public override void SetPossibleSwapStateOffAll()
    {
        foreach (QvRenderBlock block in RenderBlockManager.All) block.SetPossibleSwapStateOff();
    }

    /// <summary>Each fall of a turn is a little faster than the one before.</summary>
    public override void PlayFullStepdownDirect(int fulldownCount)
    {
        // Leaves before an event is queued, as an empty board has nothing to fall.
        if (Board.BlockCount == 0) return;
        float timeScale = 1 + QvClientPuzzlePropertyData.Instance.GetBlockFulldownstepAddTimeScalePerFulldown(fulldownCount);
        Queue<QvPuzzleRenderProcessorDataFullStepDownDirect>()?.Set(Board, timeScale);
    }

    /// <summary>Lets the blocks of a new board come in.</summary>
    public void PlayFullStepdownForStart(float startDelay)
    {
        // The block count is tested first, since Queue marks the board as directing as soon as it
        // is called.
        if (Board.BlockCount == 0 || Queue<QvPuzzleRenderProcessorDataFullStepDownDirect>() is not { } fall) return;
        // The event is queued with delay 0 and carries the start delay itself; the sound below
        // gets the same delay through the queue. This call must come before the loop, which reads
        // the entries.
        fall.SetForStart(Board, StartFallTimeScale, startDelay);
        PlaySound(ClipName.FALL_AT_START, startDelay);

        // A frame may be drawn before the fall starts, and must not show the full board.
        foreach (RenderFulldownMovePathData entry in fall.Entries)
        {
            // Blocks with an empty path do not fall and stay in their cells.
            if (entry.MovePath.Count > 0) RenderBlockManager.GetRenderBlock(entry.ExtInfo.ID)?.StandAtStartOf(entry.MovePath);
        }
    }

    public override void PlayShuffleDirect(int minX, int maxX, int minY, int maxY, float delayTime = 0) =>
        Queue<QvPuzzleRenderProcessorDataShuffle>(delayTime)?.Set(Board, minX, maxX, minY, maxY);
}
