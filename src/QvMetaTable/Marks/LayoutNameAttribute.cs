namespace QvMetaTable.Marks;

/// <summary>A layout or an effect, by its path.</summary>
public sealed class LayoutNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
