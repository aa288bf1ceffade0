using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>Whether a guild war is fought by day or by night.</summary>
[CsvLenient]
public enum GuildWarBgType
{
    Day = 0,
    Night = 1,
}
