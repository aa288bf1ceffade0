namespace QvMetaTable.CsvSerializer;

/// <summary>The property is filled by no column, whatever its name.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvIgnoreAttribute : Attribute;
