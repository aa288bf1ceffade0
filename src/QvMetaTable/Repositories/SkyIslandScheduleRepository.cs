/*
 * Reads sky_island_schedule_data and keys it by the schedule row's own Id; it does not work out
 * which islands are open.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>When the sky islands open.</summary>
public sealed class SkyIslandScheduleRepository : QvDictRepository<SkyIslandScheduleData, int>
{
    public override string TableFileName => "sky_island_schedule_data";

    protected override int KeySelector(SkyIslandScheduleData row) => row.Id;
}
