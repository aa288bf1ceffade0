using Game.Board.Events;
using QvCore.Puzzle.Common;
using static QvCore.Puzzle.Common.QVIngameSoundSystem;

namespace Game.Board.Processors.Changes;

/// <summary>Mud creeps from the swamps around a cell into it.</summary>
internal sealed class QvPuzzleRenderProcessor_SwampReplicate : ProcessorOf<QVIngameRenderProcessorData_SwampReplicate>
{
    /// <summary>Until the mud has covered the cell and drips no more.</summary>
    private const float CreepTime = 1.5f;

    protected override void Do_StartDirect()
    {
        WaitEndTime = CreepTime;
        Services.RenderProcess.PlaySound(ClipName.BLOCK_SWAMP_INCREASE, 0);
        Raise(Data.Coord);
        foreach (QVCoordinate neighbour in Data.NeighborCoords)
        {
            Effects.CreateSwampBlockEffect(WorldPosition(neighbour), WorldPosition(Data.Coord));
            Raise(neighbour);
        }
    }

    private void Raise(QVCoordinate cell) => Blocks.GetRenderBlockByCoord(cell.x, cell.y)?.ModSpriteDepthFromMax(0);
}
