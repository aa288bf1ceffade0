namespace QvMetaTable.Base;

/// <summary>One table of the game.</summary>
public interface IRepository
{
    /// <summary>The name of the table's file, without extension.</summary>
    string TableFileName { get; }

    /// <summary>Lines of the file whose key stands in an earlier line as well. The later line counts; a check of the tables reports them.</summary>
    IReadOnlyList<string> RepeatedKeys { get; }

    /// <summary>Loads the table. All callers share one load; a failed one is forgotten, so that the next call tries again.</summary>
    Task LoadAsync(IMetaFileProvider provider, int version, CancellationToken ct);
}
