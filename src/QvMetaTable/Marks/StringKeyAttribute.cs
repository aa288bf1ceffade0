namespace QvMetaTable.Marks;

/// <summary>A row of string_data.</summary>
public sealed class StringKeyAttribute : ColumnMarkAttribute;
