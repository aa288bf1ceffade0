/*
 * Keeps the episodes by Id through the base class and also by GroupNum, so that one event's
 * episodes are found without a scan. Postprocess refreshes the groups on loading.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The episodes of the events.</summary>
public sealed class EventEpisodeGroupRepository : QvDictRepository<EventEpisodeGroupData, int>
{
    private readonly RowGroups<EventEpisodeGroupData, int> _groups = new(episode => episode.GroupNum);

    public override string TableFileName => "event_episode_group_data";

    protected override int KeySelector(EventEpisodeGroupData row) => row.Id;

    /// <summary>The episodes of an event. Null when there are none.</summary>
    public IReadOnlyList<EventEpisodeGroupData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum);

    protected override void Postprocess(IReadOnlyList<EventEpisodeGroupData> loaded)
    {
        base.Postprocess(loaded);
        // GetGroupDatas reads only these groups, so they are replaced along with the keyed rows.
        _groups.Replace(loaded);
    }
}
