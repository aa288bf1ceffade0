namespace QvMetaTable.Base;

/// <summary>The rows of a table by an id that several of them share. Within a group they keep the order in which they came.</summary>
public sealed class RowGroups<T, K>(Func<T, K> selectId) where K : notnull
{
    private Dictionary<K, List<T>> _groups = [];

    /// <summary>All groups with their ids, in the order of their first rows.</summary>
    public IReadOnlyDictionary<K, List<T>> All => _groups;

    /// <summary>A group that must be there. An unknown one is an error.</summary>
    public IReadOnlyList<T> this[K id] => _groups[id];

    /// <summary>A group, or null when there is none.</summary>
    public IReadOnlyList<T>? Get(K id) => _groups.GetValueOrDefault(id);

    /// <summary>How many rows a group has.</summary>
    public int Count(K id) => _groups.TryGetValue(id, out List<T>? rows) ? rows.Count : 0;

    /// <summary>Takes in the rows of a load. A group that has none there keeps those of the load before.</summary>
    public void Replace(IEnumerable<T> loaded) => Fill(loaded, new Dictionary<K, List<T>>(_groups));

    /// <summary>Takes in the rows of a load. A group that has none there is empty from now on, but still known.</summary>
    public void Refill(IEnumerable<T> loaded) => Fill(loaded, _groups.Keys.ToDictionary(id => id, _ => new List<T>()));

    private void Fill(IEnumerable<T> loaded, Dictionary<K, List<T>> groups)
    {
        foreach (IGrouping<K, T> group in loaded.GroupBy(selectId))
            groups[group.Key] = [.. group];
        _groups = groups;
    }
}
