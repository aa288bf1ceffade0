namespace QvMetaTable.CsvSerializer;

/// <summary>Reads the value of a cell that is not empty.</summary>
internal delegate V CellParser<V>(ReadOnlySpan<byte> cell);
