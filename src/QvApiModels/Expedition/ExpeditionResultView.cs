namespace QvApiModels.Expedition;

/// <summary>An expedition's rewards in sum and in detail.</summary>
public sealed class ExpeditionResultView
{
    public List<ExpeditionReward>? RewardItems { get; set; }
    public List<ExpeditionReward>? ExpeditionRewards { get; set; }
    public int BonusConditionSuccessCnt { get; set; }
    public int BonusConditionCnt { get; set; }
    public int GetRewardTotalCnt { get; set; }
}
