/*
 * Copies the new look at the time of the event, so what the rules later write into extInfo doesn't
 * show.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>A block gets a new look.</summary>
internal sealed class QvPuzzleRenderProcessorDataUpdateBlockType() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.UpdateBlockType)
{
    public BlockSnapshot ExtInfo { get; private set; }

    public void Set(QV3MBlockExtInfo extInfo) => ExtInfo = BlockSnapshot.Of(extInfo);
}
