using QvMetaTable.Base;

namespace ContentBuilder.Names;

/// <summary>Reads a table's rows as they stand, whatever its own repository makes of them.</summary>
internal sealed class AllRows<T>(string table) : QvRepository<T>, IEnumerable<T> where T : class, new()
{
    private IReadOnlyList<T> _rows = [];

    public override string TableFileName => table;

    public IEnumerator<T> GetEnumerator() => _rows.GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    protected override void Postprocess(IReadOnlyList<T> loaded) => _rows = loaded;
}
