using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players earn for their mini-game points.</summary>
public sealed class EventMiniGamePointRewardRepository : QvDictRepository<EventMiniGamePointRewardData, int>
{
    public override string TableFileName => "event_mini_game_point_reward_data";

    protected override int KeySelector(EventMiniGamePointRewardData row) => row.Id;
}
