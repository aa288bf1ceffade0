namespace QvMetaTable.Marks;

/// <summary>A figure, by its path.</summary>
public sealed class SkeletonNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
