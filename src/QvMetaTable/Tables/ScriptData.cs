using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A longer text: a story, a diary page, a speech.</summary>
[CsvObject]
public sealed class ScriptData : TextData;
