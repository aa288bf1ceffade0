namespace QvMetaTable.Marks;

/// <summary>A script or a guide, by its path.</summary>
public sealed class DataNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
