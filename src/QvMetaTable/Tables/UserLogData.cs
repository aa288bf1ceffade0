using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How a kind of entry in a player's log reads.</summary>
[CsvObject]
public sealed class UserLogData
{
    public int Id { get; init; }
    public UserLogType LogType { get; init; }
    [StringKey] public string? TypeStringId { get; init; }
    [StringKey] public string? LogStringId { get; init; }
}
