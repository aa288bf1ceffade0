using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A text of the game.</summary>
[CsvObject]
public sealed class StringData : TextData;
