using QvApiModels.Common;

namespace QvApiModels.Mission;

/// <summary>A daily mission's reward in an older form. No endpoint answers with it.</summary>
public sealed class ReceiveSeasonDailyMissionResponse
{
    public List<RewardItem>? Received { get; set; }
    public int SeasonPointStep { get; set; }
    public int SeasonPoint { get; set; }
    public List<Mission>? Missions { get; set; }
}
