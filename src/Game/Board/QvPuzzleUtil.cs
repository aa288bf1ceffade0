using Game.Board.Events;
using QvCore.Puzzle.Module;

namespace Game.Board;

/// <summary>The arithmetic of falls and of lightning, from the board's tuning. A turn is one step of the rules' fall.</summary>
internal static class QvPuzzleUtil
{
    private static QvPuzzlePropertyData Tuning => QvClientPuzzlePropertyData.Instance;

    /// <summary>The cells that a free block has fallen after so many turns.</summary>
    public static float ConvertTimeToDistance(float turns) =>
        turns <= 0 ? 0 : (float)(0.5 * Tuning.m_BlockFulldownstepGravity * Math.Pow(turns, Tuning.m_BlockFulldownStraightPowFactor));

    /// <summary>The seconds that a colour gem takes for its bolts, which follow each other faster and faster.</summary>
    public static float CalcCandyLightningDuration(int targetBlockCount)
    {
        float duration = 0;
        for (int i = 0; i < targetBlockCount; i++)
        {
            duration += Math.Max(0, Tuning.m_CandyBlockDirectionPerTime - (i * Tuning.m_CandyBlockDirectionPerTimeAcceleration));
        }

        return duration;
    }

    public static float LastDirectingTime(List<BlockSnapshot> blocks)
    {
        float last = 0;
        foreach (BlockSnapshot block in blocks) last = Math.Max(last, block.DirectingTime);
        return last;
    }
}
