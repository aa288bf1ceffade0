using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>An event between the block that the player moved and its neighbour.</summary>
internal abstract class BlockPairData(QvPuzzleRenderProcessorType processorType) : QvPuzzleRenderProcessorData(processorType)
{
    public uint SrcID { get; private set; }
    public uint DestID { get; private set; }

    public void Set(uint srcID, uint destID) => (SrcID, DestID) = (srcID, destID);
}
