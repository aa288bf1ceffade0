namespace QvMetaTable.CsvSerializer;

/// <summary>
/// Names the column of a property. In a row class it is for one that is called otherwise than its column; in a
/// <see cref="CsvCompoundObjectAttribute"/> class it is for all, and for a list of them the file adds a number to it.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvColumnAttribute(string columnName) : Attribute
{
    public string ColumnName { get; } = columnName;
}
