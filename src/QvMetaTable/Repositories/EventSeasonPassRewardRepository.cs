using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of event season passes.</summary>
public sealed class EventSeasonPassRewardRepository : QvDictRepository<EventSeasonPassRewardData, int>
{
    public override string TableFileName => "event_seasonpass_reward_data";

    protected override int KeySelector(EventSeasonPassRewardData row) => row.Id;
}
