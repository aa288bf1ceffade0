using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of events in parts.</summary>
public sealed class EventPartMissionRepository : QvDictRepository<EventPartMissionData, int>
{
    public override string TableFileName => "event_part_mission_data";

    protected override int KeySelector(EventPartMissionData row) => row.Id;
}
