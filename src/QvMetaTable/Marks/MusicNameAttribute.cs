namespace QvMetaTable.Marks;

/// <summary>A piece of music.</summary>
public sealed class MusicNameAttribute : ColumnMarkAttribute;
