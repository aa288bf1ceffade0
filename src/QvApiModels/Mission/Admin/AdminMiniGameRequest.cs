using QvApiModels.Mission.Enums;

namespace QvApiModels.Mission.Admin;

/// <summary>Sent to the mission service by an administration tool.</summary>
public class AdminMiniGameRequest
{
    public long UserId { get; set; }
    public MiniGameType Type { get; set; }
    public int GroupNum { get; set; }
    public int Season { get; set; }
    public bool ResetClearCount { get; set; }
    public bool ResetAccumulateReward { get; set; }
    public bool ResetRankReward { get; set; }
}
