using QvMetaTable.Base;

namespace QvMetaTable.Custom;

/// <summary>Gives the rows of a table with what they are made of. Every request makes a new object, so that a battle may change what it gets.</summary>
public sealed class CustomRepository<TRow, TData, K>(QvDictRepository<TRow, K> repository, Func<TRow, TData> make)
    where TRow : class, new()
    where K : notnull
{
    /// <summary>What belongs to a key. That it is missing is an error of the tables.</summary>
    public TData Get(K id) => make(repository.GetOrThrow(id));
}
