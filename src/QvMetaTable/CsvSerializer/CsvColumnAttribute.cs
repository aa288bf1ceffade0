namespace QvMetaTable.CsvSerializer;

/// <summary>Names the column of a property of a <see cref="CsvCompoundObjectAttribute"/> class; the file adds a number to it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvColumnAttribute(string columnName) : Attribute
{
    public string ColumnName { get; } = columnName;
}
