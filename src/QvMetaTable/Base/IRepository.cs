namespace QvMetaTable.Base;

/// <summary>One table of the game.</summary>
public interface IRepository
{
    /// <summary>The name of the table's file, without extension.</summary>
    string TableFileName { get; }

    /// <summary>Whether the table's rows have a place for this column. Reading passes over all others.</summary>
    bool HasColumn(string column);

    /// <summary>Why this cell cannot have been meant for its column; null when it can. For whoever writes tables.</summary>
    string? FaultOf(string column, string cell);

    /// <summary>Loads the table. All callers share one load; a failed one is forgotten, so that the next call tries again.</summary>
    Task LoadAsync(IMetaFileProvider provider, int version, CancellationToken ct);
}
