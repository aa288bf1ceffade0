using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of trade events.</summary>
public sealed class EventTradeRepository : QvDictRepository<EventTradeData, int>
{
    private readonly RowGroups<EventTradeData, int> _groups = new(mission => mission.GroupNum);

    public override string TableFileName => "event_trade_data";

    protected override int KeySelector(EventTradeData row) => row.Id;

    /// <summary>The missions of an event. Null when there are none.</summary>
    public IReadOnlyList<EventTradeData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum);

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    /// <summary>The main reward of an event, which its first mission names. 0 when there is none.</summary>
    public int GetRewardId(int groupNum) => _groups.Get(groupNum) is [var first, ..] ? first.RewardId : 0;

    protected override void Postprocess(IReadOnlyList<EventTradeData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
