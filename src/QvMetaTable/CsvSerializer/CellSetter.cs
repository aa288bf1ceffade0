namespace QvMetaTable.CsvSerializer;

/// <summary>Stores a cell that is not empty in its place in a row.</summary>
internal delegate void CellSetter<T>(T row, ReadOnlySpan<byte> cell);
