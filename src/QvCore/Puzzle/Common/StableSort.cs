using System.Runtime.InteropServices;

namespace QvCore.Puzzle.Common;

/// <summary>
/// The one sort of the puzzle core. <see cref="List{T}.Sort()"/> leaves equal entries in any order, which would change later random draws.
/// An insertion sort needs no memory, and the lists of a board are short and often sorted already.
/// </summary>
internal static class StableSort
{
    public static void Sort<T>(List<T> list, Comparison<T> compare)
    {
        Span<T> items = CollectionsMarshal.AsSpan(list);
        for (int i = 1; i < items.Length; i++)
        {
            T item = items[i];
            int gap = i;
            for (; gap > 0 && compare(items[gap - 1], item) > 0; gap--) items[gap] = items[gap - 1];
            items[gap] = item;
        }
    }
}
