namespace QvMetaTable.CsvSerializer;

/// <summary>Names the column of a property, where the two differ. The properties of a <see cref="CsvCompoundObjectAttribute"/> class need it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvColumnAttribute(string columnName) : Attribute
{
    public string ColumnName { get; } = columnName;
}
