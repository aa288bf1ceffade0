using System.Numerics;
using QvCore.Puzzle.Ingame;

namespace Game.Board.States;

/// <summary>Reads the path of a fall: one record for each step of the rules in which the block moved by a cell.</summary>
internal static class FallPath
{
    public static bool IsStraight(in QV3MBlock.Record step) => step.sCoord.x == step.eCoord.x;

    /// <summary>A new block comes from far outside the board, or appears where it will stand.</summary>
    public static bool IsEntry(in QV3MBlock.Record step) => step.sCoord.y - step.eCoord.y != 1;

    /// <summary>Where the block is when so many steps of the fall have passed. A new block slides in from the row next to its first cell.</summary>
    /// <param name="diagonalPow">Above 1 a side step begins sideways and rises late.</param>
    public static Vector2 CellAt(List<QV3MBlock.Record> path, float steps, float diagonalPow = 1)
    {
        QV3MBlock.Record step = StepAt(path, steps);
        var start = new Vector2(step.sCoord.x, Math.Min(step.sCoord.y, step.eCoord.y + 1));
        float done = Math.Clamp(steps - step.turn, 0, 1);
        float risen = IsStraight(step) ? done : MathF.Pow(done, diagonalPow);
        return new Vector2(float.Lerp(start.X, step.eCoord.x, done), float.Lerp(start.Y, step.eCoord.y, risen));
    }

    public static bool IsSideStepping(List<QV3MBlock.Record> path, float steps)
    {
        QV3MBlock.Record step = StepAt(path, steps);
        return !IsStraight(step) && steps > step.turn && steps < step.turn + 1;
    }

    /// <summary>The cells that the block falls at the end of its path without a stop or a bend; they give its landing its weight.</summary>
    public static int LastRunLength(List<QV3MBlock.Record> path)
    {
        int first = path.Count - 1;
        while (first > 0 && IsStraight(path[first]) && IsStraight(path[first - 1]) && path[first - 1].turn == path[first].turn - 1) first--;
        return path.Count - first;
    }

    /// <summary>The last step that has begun, or the first of all.</summary>
    private static QV3MBlock.Record StepAt(List<QV3MBlock.Record> path, float steps)
    {
        int index = 0;
        while (index + 1 < path.Count && path[index + 1].turn <= steps) index++;
        return path[index];
    }
}
