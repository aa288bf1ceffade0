namespace QvMetaTable.Marks;

/// <summary>A board in the folder of the stages' maps.</summary>
public sealed class MapNameAttribute : ColumnMarkAttribute;
