using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What the mini-game ranks earn.</summary>
public sealed class EventMiniGameRankingRewardRepository : QvDictRepository<EventMiniGameRankingRewardData, int>
{
    public override string TableFileName => "event_mini_game_ranking_reward_data";

    protected override int KeySelector(EventMiniGameRankingRewardData row) => row.Id;
}
