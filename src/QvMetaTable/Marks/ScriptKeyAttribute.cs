namespace QvMetaTable.Marks;

/// <summary>A row of script_data.</summary>
public sealed class ScriptKeyAttribute : ColumnMarkAttribute;
