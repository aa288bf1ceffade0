/*
 * Turns each entry of a fall into a state of its render block. Columns with a sideways step are
 * gathered first, because blocks that end there share the fall's StartDelay and are flagged as in
 * step, while the others keep their own delay.
 */
using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Processors.Changes;

/// <summary>Sends every block of a fall on its path, and gives the new ones their look.</summary>
internal sealed class QvPuzzleRenderProcessorFullDownStepDirect : ProcessorOf<QvPuzzleRenderProcessorDataFullStepDownDirect>
{
    protected override void Do_StartDirect()
    {
        ulong sideStepColumns = FindSideStepColumns();
        foreach (RenderFulldownMovePathData entry in Data.Entries)
        {
            if (Blocks.GetRenderBlock(entry.ExtInfo.ID) is not { } block) continue;

            // Comes first, since the reset and the column test below go by the block's new cell.
            Blocks.SetRenderBlockInCoord(block, entry.ExtInfo.Coord);
            if (entry.MovePath.Count == 0)
            {
                block.ResetUIBlockPosByCurrCoord();
                continue;
            }

            // Tests the bit of the column where the block ends: with mask 12, column 3 gives 12 >>
            // 3 & 1 = 1.
            bool isInStep = (sideStepColumns >> block.CoordX & 1) != 0;
            float delay = isInStep ? Data.StartDelay : entry.Delay;
            block.SetBlockInfo(entry.ExtInfo.Look);
            block.SetCurrentState(block.States.FullStepDown, new QvRenderBlockStateArgsFullStepDown(entry.MovePath, delay, Data.TimeScale, isInStep));
        }
    }

    /// <summary>A bit for every column that some block leaves or enters sideways.</summary>
    private ulong FindSideStepColumns()
    {
        ulong columns = 0;
        foreach (RenderFulldownMovePathData entry in Data.Entries)
        {
            foreach (QV3MBlock.Record step in entry.MovePath)
            {
                // A step from column 2 to 3 adds 4 | 8 = 12. Columns must stay below 64, as a
                // larger shift wraps round to a low bit.
                if (!FallPath.IsStraight(step)) columns |= (1UL << step.sCoord.x) | (1UL << step.eCoord.x);
            }
        }

        return columns;
    }
}
