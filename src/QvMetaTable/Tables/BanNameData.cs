using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A word that names must not contain.</summary>
[CsvObject]
public sealed class BanNameData : BannedTextData;
