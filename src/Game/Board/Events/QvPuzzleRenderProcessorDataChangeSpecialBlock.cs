/*
 * Holds a skill's flight to one block until QvPuzzleRenderProcessorDataChangeSpecialBlock is
 * shown; the block is kept as a snapshot, so its look on arrival is that of the event.
 */
using System.Numerics;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>A hero's skill flies to a block and changes it.</summary>
internal sealed class QvPuzzleRenderProcessorDataChangeSpecialBlock() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.ChangeSpecialBlock)
{
    public QvPuzzleChunkType ChunkType { get; private set; }
    public BlockSnapshot ExtInfo { get; private set; }
    public Vector2 StartWorldPos { get; private set; }

    /// <summary>
    /// Only x and y of the start are kept, as the effect flies in the plane.
    /// </summary>
    public void Set(QvPuzzleChunkType chunkType, QV3MBlockExtInfo extInfo, QVVector3 startWorldPos) =>
        (ChunkType, ExtInfo, StartWorldPos) = (chunkType, BlockSnapshot.Of(extInfo), new Vector2(startWorldPos.x, startWorldPos.y));
}
