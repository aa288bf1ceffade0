using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of event season passes.</summary>
public sealed class EventSeasonPassRepository : QvDictRepository<EventSeasonPassData, int>
{
    private readonly RowGroups<EventSeasonPassData, int> _groups = new(mission => mission.GroupNum);

    public override string TableFileName => "event_seasonpass_data";

    protected override int KeySelector(EventSeasonPassData row) => row.Id;

    /// <summary>The missions of an event. Null when there are none.</summary>
    public IReadOnlyList<EventSeasonPassData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum);

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    /// <summary>The last mission of a chain, 0 when there is none.</summary>
    public int GetQuestGroupLastId(int groupNum, int questGroupNum) =>
        _groups.Get(groupNum)?.LastOrDefault(mission => mission.QuestGroupNum == questGroupNum) is { } last ? last.Id : 0;

    protected override void Postprocess(IReadOnlyList<EventSeasonPassData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
