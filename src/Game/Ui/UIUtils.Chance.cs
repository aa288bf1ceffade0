using QvEngine;

namespace Game.Ui;

/// <content>Choices that nothing depends on.</content>
public static partial class UIUtils
{
    /// <summary>A number from the start to before the end, but not this one. 0 when there is no other.</summary>
    public static int GetExcludeInt(int start, int end, int excluded) => GetExcludeInts(start, end, [excluded]);

    /// <summary>A number from the start to before the end, but none of these. 0 when there is no other.</summary>
    public static int GetExcludeInts(int start, int end, IReadOnlyCollection<int> excluded)
    {
        int[] left = [.. Enumerable.Range(start, Math.Max(0, end - start)).Except(excluded)];
        return left.Length == 0 ? 0 : left[Chance.Range(0, left.Length)];
    }
}
