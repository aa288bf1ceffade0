using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The talk and the rewards of the part missions.</summary>
public sealed class EventPartMissionSubRepository : QvDictRepository<EventPartMissionSubData, int>
{
    public override string TableFileName => "event_part_mission_sub_data";

    /// <summary>The figure on one side of a group's talk; empty when nobody stands there.</summary>
    public string GetResourceName(int groupNum, DialoguePosition position)
    {
        EventPartMissionSubData? row = GetValues().LastOrDefault(row =>
            row.GroupNum == groupNum && row.DialoguePosition == position && !string.IsNullOrEmpty(row.ResourceName));
        return row != null ? row.ResourceName! : "";
    }

    public EventPartMissionSubData GetSubDataByID(int id) => GetOrThrow(id);

    protected override int KeySelector(EventPartMissionSubData row) => row.Id;
}
