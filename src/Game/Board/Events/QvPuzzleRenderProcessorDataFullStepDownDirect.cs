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

    /// <summary>Seconds before the first block starts.</summary>
    public float StartDelay { get; private set; }

    public void Set(QV3MBoard board, float timeScale)
    {
        (TimeScale, StartDelay, _count) = (timeScale, 0, 0);
        foreach (QV3MBlock block in board.BlockList) GetNextUseableData().Set(block, 0);
    }

    /// <summary>The first blocks of a board come in, the middle column ahead of the others.</summary>
    public void SetForStart(QV3MBoard board, float timeScale, float startDelay)
    {
        (TimeScale, StartDelay, _count) = (timeScale, startDelay, 0);
        bool arePathsTrue = ArePathsTrue(board);
        foreach (QV3MBlock block in board.BlockList)
        {
            QVCoordinate cell = block.GetCoord();
            RenderFulldownMovePathData entry = GetNextUseableData();
            entry.Set(block, startDelay + (Math.Abs((board.EndX / 2) - cell.x) * StartDelayPerColumn));
            if (arePathsTrue) continue;

            entry.MovePath.Clear();
            if (block.IsFallBlock()) entry.MovePath.Add(new QV3MBlock.Record(cell.y, cell, cell, false, -1));
        }
    }

    /// <summary>The rules forget or mix up the paths when they have to fill a board again. Its blocks then appear in their cells, row by row.</summary>
    private static bool ArePathsTrue(QV3MBoard board)
    {
        bool hasPath = false;
        foreach (QV3MBlock block in board.BlockList)
        {
            int length = block.GetMovePathLength();
            if (length > 0 && block.GetMovePath(length - 1).eCoord != block.GetCoord()) return false;
            hasPath |= length > 0;
        }

        return hasPath;
    }

    private RenderFulldownMovePathData GetNextUseableData()
    {
        if (_count == _entries.Count) _entries.Add(new RenderFulldownMovePathData());
        return _entries[_count++];
    }
}
