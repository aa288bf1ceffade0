namespace QvMetaTable.CsvSerializer;

/// <summary>Fills a compound object from the columns that its properties name, without numbers.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvCompoundColumnAttribute : Attribute;
