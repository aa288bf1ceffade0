/*
 * Returns the rewards received with the season points, step and missions, using the same
 * properties as ReceiveSeasonDailyMissionResponse.
 */
using QvApiModels.Common;

namespace QvApiModels.Mission;

public sealed class ReceiveSeasonMissionResponse
{
    public List<RewardItem>? Received { get; set; }
    public int SeasonPointStep { get; set; }
    public int SeasonPoint { get; set; }
    public List<Mission>? Missions { get; set; }
}
