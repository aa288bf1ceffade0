using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A hero's skill has changed the block of a cell.</summary>
internal sealed class QvRenderProcessorDataChunkSetupDone() : CellData(QvPuzzleRenderProcessorType.ChunkSetupDone)
{
    public QvPuzzleChunkType ChunkType { get; private set; }

    public void Set(QvPuzzleChunkType chunkType, QVCoordinate coord)
    {
        Set(coord);
        ChunkType = chunkType;
    }
}
