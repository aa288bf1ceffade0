namespace QvMetaTable.Marks;

/// <summary>A film, by the name of its file.</summary>
public sealed class FilmNameAttribute : ColumnMarkAttribute;
