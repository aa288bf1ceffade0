using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What guilds earn in the attendance puzzle.</summary>
public sealed class GuildAttendanceRepository : QvDictRepository<GuildAttendanceData, int>
{
    public override string TableFileName => "guild_attendance_data";

    protected override int KeySelector(GuildAttendanceData row) => row.Id;
}
