/*
 * Returns the rewards handed out together with event missions, the pass points and the server's
 * time.
 */
using QvApiModels.Common;

namespace QvApiModels.Event;

/// <summary>The answer to POST /event/{0}/reward.</summary>
public sealed class EventReceiveRewardResponse
{
    public List<RewardItem>? Reward { get; set; }
    public List<EventMission>? Event { get; set; }
    public int SeasonPassPoint { get; set; }
    public long ServerTime { get; set; }
}
