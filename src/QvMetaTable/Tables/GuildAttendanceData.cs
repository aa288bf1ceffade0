using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A number of blocks that a guild destroys together, and its reward.</summary>
[CsvObject]
public sealed partial class GuildAttendanceData
{
    public int Id { get; init; }

    /// <summary>How many blocks must be destroyed.</summary>
    public int BlockCount { get; init; }
    public bool IsSystemMessage { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
