using System.Runtime.InteropServices;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Events;

/// <summary>A fall, with an entry for every block of the board; those that stay have an empty path.</summary>
internal sealed class QvPuzzleRenderProcessorDataFullStepDownDirect() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.FullStepDownDirect)
{
    private const float StartDelayPerColumn = 0.02f;

    private readonly List<RenderFulldownMovePathData> _entries = new(QV3MBlockDefines.MaxBlockCount);
    private int _count;

    public ReadOnlySpan<RenderFulldownMovePathData> Entries => CollectionsMarshal.AsSpan(_entries)[.._count];

    public float TimeScale { get; private set; }

    public void Set(QV3MBoard board, float timeScale)
    {
        TimeScale = timeScale;
        _count = 0;
        foreach (QV3MBlock block in board.BlockList) GetNextUseableData().Set(block, 0);
    }

    /// <summary>The first blocks of a board come in, the middle column ahead of the others.</summary>
    public void SetForStart(QV3MBoard board, float timeScale, float startDelay)
    {
        TimeScale = timeScale;
        _count = 0;
        foreach (QV3MBlock block in board.BlockList)
        {
            QVCoordinate cell = block.GetCoord();
            RenderFulldownMovePathData entry = GetNextUseableData();
            entry.Set(block, startDelay + (Math.Abs((board.EndX / 2) - cell.x) * StartDelayPerColumn));
            if (!block.IsFallBlock() || (entry.MovePath.Count > 0 && entry.MovePath[^1].eCoord == cell)) continue;

            // The rules forget or mix up the paths when they have to fill a board again. Such a block appears right below its cell.
            entry.MovePath.Clear();
            entry.MovePath.Add(new QV3MBlock.Record(cell.y, new QVCoordinate(cell.x, board.EndY + 1), cell, false, -1));
        }
    }

    private RenderFulldownMovePathData GetNextUseableData()
    {
        if (_count == _entries.Count) _entries.Add(new RenderFulldownMovePathData());
        return _entries[_count++];
    }
}
