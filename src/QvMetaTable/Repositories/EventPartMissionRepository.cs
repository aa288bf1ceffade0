using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of events in parts.</summary>
public sealed class EventPartMissionRepository : QvDictRepository<EventPartMissionData, int>
{
    private readonly RowGroups<EventPartMissionData, int> _groups = new(mission => mission.GroupNum);
    private readonly RowGroups<EventPartMissionData, (int GroupNum, int PartGroupNum)> _parts = new(mission => (mission.GroupNum, mission.PartGroupNum));

    public override string TableFileName => "event_part_mission_data";

    protected override string? KeyLabel => null;

    protected override int KeySelector(EventPartMissionData row) => row.Id;

    /// <summary>The missions of an event, part by part. Null when there are none.</summary>
    public Dictionary<int, IReadOnlyList<EventPartMissionData>>? GetGroupDatas(int groupNum) =>
        _groups.Get(groupNum)?.Select(mission => mission.PartGroupNum).Distinct().ToDictionary(part => part, part => _parts[(groupNum, part)]);

    /// <summary>The missions of one part of an event, or null when there are none.</summary>
    public IReadOnlyList<EventPartMissionData>? GetPartGroupDatas(int groupNum, int partGroupNum) => _parts.Get((groupNum, partGroupNum));

    /// <summary>The last mission of a part. It stands for the part as a whole.</summary>
    public EventPartMissionData? GetPartGroupQuestData(int groupNum, int partGroupNum) =>
        _parts.Get((groupNum, partGroupNum)) is [.., var last] ? last : null;

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    protected override void Postprocess(IReadOnlyList<EventPartMissionData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
        _parts.Replace(loaded);
    }
}
