namespace QvMetaTable.Marks;

/// <summary>A part of a name that the game builds from several of the row's cells. The content's tests have a rule of its own for each.</summary>
public sealed class NamePartAttribute : ColumnMarkAttribute;
