using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The episodes of the events.</summary>
public sealed class EventEpisodeGroupRepository : QvDictRepository<EventEpisodeGroupData, int>
{
    public override string TableFileName => "event_episode_group_data";

    protected override int KeySelector(EventEpisodeGroupData row) => row.Id;
}
