namespace QvMetaTable.CsvSerializer;

/// <summary>Marks a class whose objects are the rows of a table file. Every public property with a setter claims the column of its name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CsvObjectAttribute : Attribute;
