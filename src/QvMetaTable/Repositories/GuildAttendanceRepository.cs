using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What guilds earn in the attendance puzzle.</summary>
public sealed class GuildAttendanceRepository : QvDictRepository<GuildAttendanceData, int>
{
    /// <summary>The fewest blocks that earn a reward.</summary>
    public int MinBlockCount { get; private set; } = int.MaxValue;

    /// <summary>The blocks that earn the last reward.</summary>
    public int MaxBlockCount { get; private set; } = int.MinValue;

    public override string TableFileName => "guild_attendance_data";

    protected override int KeySelector(GuildAttendanceData row) => row.Id;

    /// <summary>The highest reward for so many destroyed blocks, or null when they are too few.</summary>
    public GuildAttendanceData? GetByDestroyCount(int count) =>
        GetValues().Where(tier => tier.BlockCount <= count).MaxBy(tier => tier.BlockCount);

    protected override void Postprocess(IReadOnlyList<GuildAttendanceData> loaded)
    {
        base.Postprocess(loaded);
        MinBlockCount = loaded.Select(tier => tier.BlockCount).Append(MinBlockCount).Min();
        MaxBlockCount = loaded.Select(tier => tier.BlockCount).Append(MaxBlockCount).Max();
    }
}
