using QvEngine;

namespace Game.Services;

/// <content>How a battle rounds, and numbers by chance.</content>
public static partial class Util
{
    /// <summary>The next whole number away from zero.</summary>
    public static float CeilEx(float value) => value > 0 ? MathF.Ceiling(value) : MathF.Floor(value);

    /// <summary>The same. One that 64 bits cannot hold is an error.</summary>
    public static long AbsCeilToLong(float value) => checked((long)CeilEx(value));

    /// <summary>The next whole number towards zero. One that 64 bits cannot hold is an error.</summary>
    public static long AbsFloorToLong(float value) => checked((long)value);

    /// <summary>What lies between two values after a share of the way, rounded away from zero. The way ends at both.</summary>
    public static long Lerp(long a, long b, float t) => AbsCeilToLong((Math.Clamp(t, 0, 1) * (b - a)) + a);

    public static void Mul(float[] values, float scalar)
    {
        for (int i = 0; i < values.Length; i++) values[i] *= scalar;
    }

    /// <summary>The one in the middle, or the lower of the two there.</summary>
    public static int GetMedianVal(IEnumerable<int> values)
    {
        int[] sorted = [.. values.Order()];
        return sorted[(sorted.Length - 1) / 2];
    }

    /// <summary>From 0 on, below <paramref name="count"/>.</summary>
    public static int RandomInt(int count) => Random.Shared.Next(count);

    /// <summary>A new order for looks. What a battle depends on is drawn by the battle's own dice.</summary>
    public static void Shuffle<T>(T[] arr)
    {
        for (int i = 0; i < arr.Length - 1; i++)
        {
            int other = Chance.Range(i, arr.Length);
            (arr[i], arr[other]) = (arr[other], arr[i]);
        }
    }

    public static void Shuffle<T>(Random rng, T[] array) => rng.Shuffle(array);

    /// <summary>How many values an enumeration has.</summary>
    public static int GetLength<T>() where T : struct, Enum => Enum.GetValues<T>().Length;
}
