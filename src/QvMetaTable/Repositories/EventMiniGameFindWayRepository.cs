using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The rules of the path-finding mini-games.</summary>
public sealed class EventMiniGameFindWayRepository : QvDictRepository<EventMiniGameFindWayData, int>
{
    private readonly RowGroups<EventMiniGameFindWayData, int> _groups = new(game => game.GroupNum);

    public override string TableFileName => "event_mini_game_find_way_data";

    protected override int KeySelector(EventMiniGameFindWayData row) => row.Id;

    /// <summary>The settings of the game of an event. Of several rows the first counts.</summary>
    public EventMiniGameFindWayData? GetGroupData(int groupNum) => _groups.Get(groupNum) is [var first, ..] ? first : null;

    protected override void Postprocess(IReadOnlyList<EventMiniGameFindWayData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
