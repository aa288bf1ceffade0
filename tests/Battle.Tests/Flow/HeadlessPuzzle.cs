using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Ingame.RenderProcess;
using QvCore.Puzzle.Module;
using QvEngine;

namespace Battle.Tests.Flow;

/// <summary>A board that shows nothing, and for which no time is too long.</summary>
internal sealed class HeadlessPuzzle : QVPuzzleSystem
{
    private readonly HeadlessPuzzleClock _clock;

    public HeadlessPuzzle()
        : this(new HeadlessPuzzleClock())
    {
    }

    private HeadlessPuzzle(HeadlessPuzzleClock clock)
        : base(clock, new QvPuzzlePropertyData(), new QvVerifyRenderProcess(), Log.Error) => _clock = clock;

    /// <summary>Drags blocks over their neighbours until a swap counts. Where none does, a tap may.</summary>
    /// <param name="choice">Where to begin. Without it at the upper left.</param>
    public bool TryMove(Random? choice = null)
    {
        int cells = BoardSizeX * BoardSizeY;
        int first = choice?.Next(cells) ?? 0;
        for (int i = 0; i < cells; i++)
        {
            var (y, x) = Math.DivRem((first + i) % cells, BoardSizeX);
            if (TrySwap(x, y, x + 1, y) || TrySwap(x, y, x, y + 1)) return true;
        }

        foreach (var block in Board.BlockList)
        {
            if (block.IsPossibleSelectActiveBlock() && InputProcessor.SelectBlock(block.GetID())) return true;
        }

        return false;
    }

    /// <summary>Drags every block over the next one, as fingers do: the rules hear of it with the coming frame.</summary>
    public void Swipe()
    {
        for (int y = 0; y < BoardSizeY; y++)
        {
            for (int x = 1; x < BoardSizeX; x++)
            {
                if (Board.GetBlock(x - 1, y) is not { } block || Board.GetBlock(x, y) is not { } other) continue;
                PlayerInputController.SetSwapSrcID(block.GetID());
                PlayerInputController.Swap(other.GetID());
            }
        }
    }

    protected override void UpdateAll()
    {
        _clock.Time += 1;
        base.UpdateAll();
    }

    private bool TrySwap(int x, int y, int toX, int toY)
    {
        if (Board.GetBlock(x, y) is not { } block || Board.GetBlock(toX, toY) is not { } other) return false;
        InputProcessor.ProcessInputSwap(block.GetID(), other.GetID());
        return !IsWaitingForMove;
    }
}
