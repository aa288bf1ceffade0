using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables.Client;

/// <summary>A text that the game needs before the tables have arrived.</summary>
[CsvObject]
public sealed class SystemStringData : TextData;
