namespace QvMetaTable.CsvSerializer;

/// <summary>Marks a class that gathers a few cells of a row, one for each property with a <see cref="CsvColumnAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CsvCompoundObjectAttribute : Attribute;
