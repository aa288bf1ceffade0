namespace QvMetaTable.Base;

/// <summary>Base of the tables that keep their rows in a shape of their own, such as lists grouped by an id.</summary>
public abstract class QvRepository<T> : BaseRepository<T> where T : class, new()
{
    protected override void Postprocess(IReadOnlyList<T> loaded)
    {
    }
}
