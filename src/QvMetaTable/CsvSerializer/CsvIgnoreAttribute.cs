namespace QvMetaTable.CsvSerializer;

/// <summary>Marks a property that claims no column.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvIgnoreAttribute : Attribute;
