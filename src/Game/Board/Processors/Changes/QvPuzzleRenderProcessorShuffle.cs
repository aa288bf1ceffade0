using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Module;
using QvEngine;

namespace Game.Board.Processors.Changes;

/// <summary>Announces a shuffle, and a moment later lets the blocks fly to their new cells.</summary>
internal sealed class QvPuzzleRenderProcessorShuffle : ProcessorOf<QvPuzzleRenderProcessorDataShuffle>
{
    protected override void Do_StartDirect() => Effects.CreateShuffle(Services.Cells.ConvertCellPosToWorldPosition(Data.Center.X, Data.Center.Y));

    protected override void Do_Update()
    {
        if (UpdateTime < Tuning.m_BlockShuffleDirectDelayTime) return;
        SetEndDirectFlag();
        StartShuffleDirect();
    }

    /// <summary>The order only decides who starts first and who flies over whom, so it takes nothing from the puzzle's own chance.</summary>
    private void StartShuffleDirect()
    {
        List<BlockSnapshot> moved = Data.Blocks;
        for (int i = 0; i < moved.Count; i++)
        {
            int other = Chance.Range(i, moved.Count);
            (moved[i], moved[other]) = (moved[other], moved[i]);
            if (Blocks.GetRenderBlock(moved[i].ID) is not { } block) continue;

            var flight = new QvRenderBlockStateArgsShuffle(block.Coord, moved[i].Coord, ReturnDelay(i), Tuning.m_BlockShuffleMoveToDestTime);
            block.SetCurrentState(block.States.Shuffle, flight);
            Blocks.SetRenderBlockInCoord(block, moved[i].Coord);
        }
    }

    private static float ReturnDelay(int place)
    {
        QvPuzzlePropertyData tuning = Tuning;
        float hurry = Math.Min(tuning.m_BlockShuffleMoveIntervalMaxWeight, tuning.m_BlockShuffleMoveIntervalWeight * place);
        return Math.Max(0, tuning.m_BlockShuffleMoveToDestDelayTime + ((tuning.m_BlockShuffleMoveInterval - hurry) * place));
    }
}
