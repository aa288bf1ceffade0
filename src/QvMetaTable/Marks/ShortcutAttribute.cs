namespace QvMetaTable.Marks;

/// <summary>A place in the lobby, with or without a number behind it.</summary>
public sealed class ShortcutAttribute : ColumnMarkAttribute;
