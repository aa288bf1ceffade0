namespace QvCore.Puzzle.Ingame;

/// <summary>
/// Hands out scratch lists to the block rules. A list stays untouched until the indexes are reset and come round to it again,
/// so a chain of special blocks can hold many at once.
/// </summary>
internal sealed class QvPuzzleBlockListCache
{
    private readonly List<List<QV3MBlockExtInfo>> _blockExtLists = [];
    private readonly List<List<QV3MBlock>> _blockLists = [];
    private int _currBlockExtList;
    private int _currBlockList;

    /// <summary>An empty list of snapshots.</summary>
    public List<QV3MBlockExtInfo> GetCurrCacheBlockExtList() => Next(_blockExtLists, ref _currBlockExtList);

    /// <summary>An empty list of blocks.</summary>
    public List<QV3MBlock> GetCurrCacheBlockList() => Next(_blockLists, ref _currBlockList);

    public void ClearCacheIndexAll()
    {
        _currBlockExtList = 0;
        _currBlockList = 0;
    }

    // Lists are made when they are first needed: a headless check builds a whole system and uses few of them.
    private static List<T> Next<T>(List<List<T>> lists, ref int index)
    {
        if (index == lists.Count) lists.Add([]);

        List<T> list = lists[index++];
        list.Clear();
        return list;
    }
}
