namespace QvMetaTable.Base;

/// <summary>A table whose rows are looked up by their key. Almost every table is one.</summary>
public abstract class QvDictRepository<T, K> : QvDictRepositoryBase<T, K>
    where T : class, new()
    where K : notnull
{
    /// <summary>The row of the key, or null when there is none.</summary>
    public T? Get(K? tableId) => Find(tableId);

    /// <summary>The row that other tables or the server name by its key. That it is missing is a fault of the tables.</summary>
    public T GetOrThrow(K tableId)
    {
        T? row = Find(tableId);
        return row != null ? row : throw new KeyNotFoundException($"{TableFileName}: Can't Found Id : {tableId}");
    }

    /// <summary>All rows, one for each key, in the order of the file.</summary>
    public IReadOnlyList<T> GetValues() => Rows;
}
