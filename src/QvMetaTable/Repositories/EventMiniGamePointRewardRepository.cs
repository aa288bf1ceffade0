using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn for their mini-game points.</summary>
public sealed class EventMiniGamePointRewardRepository : QvDictRepository<EventMiniGamePointRewardData, int>
{
    private readonly RowGroups<EventMiniGamePointRewardData, int> _groups = new(reward => reward.GroupNum);

    public override string TableFileName => "event_mini_game_point_reward_data";

    protected override int KeySelector(EventMiniGamePointRewardData row) => row.Id;

    /// <summary>The reward for the points of a whole event. Of several rows the first counts.</summary>
    public EventMiniGamePointRewardData? GetGroupData(int groupNum) => _groups.Get(groupNum) is [var first, ..] ? first : null;

    protected override void Postprocess(IReadOnlyList<EventMiniGamePointRewardData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
