namespace QvMetaTable.Marks;

/// <summary>A single picture, in whatever folder the cell puts it.</summary>
public sealed class PictureNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
