using System.Numerics;

namespace QvCore.Puzzle.Common;

/// <summary>Conversions to and from the engine's vectors, and the two ways to mix a list that are part of the game.</summary>
public static class QVPuzzleUtil
{
    public static Vector2 ToVector2(QVCoordinate coord) => new(coord.x, coord.y);

    public static QVVector3 ToQVVector3(Vector3 vector) => new(vector.X, vector.Y, vector.Z);

    /// <summary>Shuffles a list with the puzzle's own source: one range draw for every element but the last.</summary>
    public static void Shuffle<T>(List<T> list, QVPuzzleRandom random)
    {
        for (int i = 0; i < list.Count - 1; i++)
        {
            int other = random.GetRandomRangeInt(i, list.Count - 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>Mixes a list by exchanging random pairs, always the same number of them: two value draws for each.</summary>
    public static void Scramble<T>(List<T> list, QVPuzzleRandom random)
    {
        if (list.Count == 0) return;
        for (int pair = 0; pair < 90; pair++)
        {
            int i = random.GetRandomValue() % list.Count;
            int j = random.GetRandomValue() % list.Count;
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
