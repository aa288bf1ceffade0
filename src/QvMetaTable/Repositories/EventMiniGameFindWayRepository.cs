using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rules of the path-finding mini-games.</summary>
public sealed class EventMiniGameFindWayRepository : QvDictRepository<EventMiniGameFindWayData, int>
{
    public override string TableFileName => "event_mini_game_find_way_data";

    protected override int KeySelector(EventMiniGameFindWayData row) => row.Id;
}
