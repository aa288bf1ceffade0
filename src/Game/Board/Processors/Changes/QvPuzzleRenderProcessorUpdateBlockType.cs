using Game.Board.Blocks;
using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Processors.Changes;

/// <summary>Gives a block its new look: a counter that fell, a web that grew, a block that became a missile.</summary>
internal sealed class QvPuzzleRenderProcessorUpdateBlockType : ProcessorOf<QvPuzzleRenderProcessorDataUpdateBlockType>
{
    protected override void Do_StartDirect()
    {
        BlockLook look = Data.ExtInfo.Look;
        if (Blocks.GetRenderBlock(Data.ExtInfo.ID) is not { IsLeaving: false } block) return;

        block.ChangeTo(look.BlockTypeExt == BlockTypeExt.RotatingCanon && block.BlockTypeExt == look.BlockTypeExt ? TurnedOn(block) : look);

        // Bombs, clowns and berries that have run out leave the board without an event of their own.
        bool hasRunOut = QV3MBlockUtil.IsCreateTurnNotDecreaseTurnBlock(look.BlockTypeExt) && look.GimmickCurrValue01 < 1;
        if (hasRunOut) Services.RenderProcess.ShowFate(block, BurstKind.Match);
    }

    /// <summary>A cannon that several sweeps pass turns a quarter for each, whichever of them reaches it first.</summary>
    private BlockLook TurnedOn(QvRenderBlock cannon)
    {
        BlockLook fate = Services.RenderProcess.FateOf(cannon);
        return fate with { GimmickCurrValue02 = Math.Min(cannon.Look.GimmickCurrValue02 + 1, fate.GimmickCurrValue02) };
    }
}
