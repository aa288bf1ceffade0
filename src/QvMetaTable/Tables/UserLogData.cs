using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>How a kind of entry in a player's log reads.</summary>
[CsvObject]
public sealed class UserLogData
{
    public int Id { get; init; }
    public UserLogType LogType { get; init; }
    public string? TypeStringId { get; init; }
    public string? LogStringId { get; init; }
}
