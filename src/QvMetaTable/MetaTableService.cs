using QvMetaTable.Base;

namespace QvMetaTable;

/// <summary>
/// All tables that the game and its server share. One service holds one version of them: to load another, make a new service
/// and put it in the place of the old one when it is complete.
/// </summary>
public sealed partial class MetaTableService
{
    private readonly IMetaFileProvider _metaFileProvider;
    private readonly Lock _lock = new();
    private Task? _loadingTask;

    public MetaTableService(IMetaFileProvider metaFileProvider)
    {
        _metaFileProvider = metaFileProvider;
        Repositories = ListRepositories();
    }

    /// <summary>Loads every table, one after another. All callers share one load; after a failure the next call tries again.</summary>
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
            await repository.LoadAsync(_metaFileProvider, version, CancellationToken.None);
    }
}
