/*
 * Keeps the event missions in two ways, by Id through the base class and by GroupNum in row
 * groups. Postprocess fills the groups from the loaded rows, and the group lookups read from them
 * alone.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of plain events.</summary>
public sealed class EventContentsRepository : QvDictRepository<EventContentsData, int>
{
    private readonly RowGroups<EventContentsData, int> _groups = new(mission => mission.GroupNum);

    public override string TableFileName => "event_contents_data";

    protected override int KeySelector(EventContentsData row) => row.Id;

    /// <summary>The missions of an event. Null when there are none.</summary>
    public IReadOnlyList<EventContentsData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum);

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    protected override void Postprocess(IReadOnlyList<EventContentsData> loaded)
    {
        base.Postprocess(loaded);
        // Without this step the group lookups would not see the newly loaded rows.
        _groups.Replace(loaded);
    }
}
