namespace QvMetaTable.Marks;

/// <summary>A sprite of an atlas, or a single picture.</summary>
public sealed class SpriteNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
