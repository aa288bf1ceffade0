namespace QvMetaTable.Marks;

/// <summary>The id of a row in one of these tables.</summary>
public sealed class RowKeyAttribute(params string[] tables) : ColumnMarkAttribute
{
    public IReadOnlyList<string> Tables { get; } = tables;
}
