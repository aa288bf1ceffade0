namespace QvMetaTable.Marks;

/// <summary>The id of a row in one of these tables; with TABLE.COLUMN the number of a group there. 0 names none.</summary>
public sealed class RowKeyAttribute(params string[] tables) : ColumnMarkAttribute
{
    public IReadOnlyList<string> Tables { get; } = tables;
}
