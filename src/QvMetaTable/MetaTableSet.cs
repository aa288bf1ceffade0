using QvMetaTable.Base;

namespace QvMetaTable;

/// <summary>
/// Tables that load together. A set holds one version of them: to load another, make a new set and put it in the place
/// of the old one when it is complete.
/// </summary>
public abstract class MetaTableSet(IMetaFileProvider metaFileProvider)
{
    private readonly Lock _lock = new();
    private Task? _loadingTask;

    /// <summary>All tables of the set that have a file, in the order in which they load.</summary>
    public abstract IReadOnlyList<IRepository> Repositories { get; }

    /// <summary>Loads one table after another. All callers share one load; after a failure the next call tries again.</summary>
    public Task LoadAsync(int version)
    {
        lock (_lock)
        {
            if (_loadingTask == null || _loadingTask.IsFaulted || _loadingTask.IsCanceled)
                _loadingTask = LoadTables(version);
            return _loadingTask;
        }
    }

    private async Task LoadTables(int version)
    {
        foreach (IRepository repository in Repositories)
            await repository.LoadAsync(metaFileProvider, version, CancellationToken.None);
    }
}
