namespace QvMetaTable.Marks;

/// <summary>Names nothing outside the row: an id, a value, or words.</summary>
public sealed class PlainAttribute : ColumnMarkAttribute;
