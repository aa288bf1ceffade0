using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Base;

/// <summary>Fetches a table's file and turns it into rows. What is kept of them is up to the derived class.</summary>
public abstract class BaseRepository<T> : IRepository where T : class, new()
{
    private readonly Lock _lock = new();
    private Task? _loadingTask;

    public abstract string TableFileName { get; }

    public bool HasColumn(string column) => CsvColumns<T>.Instance.Has(column);

    public string? FaultOf(string column, string cell) => CsvColumns<T>.Instance.FaultOf(column, cell);

    public Task LoadAsync(IMetaFileProvider provider, int version, CancellationToken ct)
    {
        lock (_lock)
        {
            if (_loadingTask == null || _loadingTask.IsFaulted || _loadingTask.IsCanceled)
                _loadingTask = LoadTable(provider, version, ct);
            return _loadingTask;
        }
    }

    /// <summary>Loads the table, with <paramref name="forcedRefresh"/> also when it was loaded before. Readers see the old rows until the new ones are complete.</summary>
    public Task LoadAsync(IMetaFileProvider provider, int version, bool forcedRefresh, CancellationToken ct) =>
        forcedRefresh ? LoadTable(provider, version, ct) : LoadAsync(provider, version, ct);

    /// <summary>Receives all rows of the file, in its order.</summary>
    protected abstract void Postprocess(IReadOnlyList<T> loaded);

    private async Task LoadTable(IMetaFileProvider provider, int version, CancellationToken ct)
    {
        byte[] data = await provider.ProvideAsync(TableFileName, version, ct);
        Postprocess(new CsvSerializer.CsvSerializer().Deserialize<T>(data, TableFileName));
    }
}
