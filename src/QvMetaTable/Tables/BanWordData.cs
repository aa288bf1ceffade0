using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A word that players' texts must not contain.</summary>
[CsvObject]
public sealed class BanWordData : BannedTextData;
