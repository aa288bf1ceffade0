using QvMetaTable.Interface;
using QvMetaTable.Repositories;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a step of the season pass. The pass has room for one picture on each side of a step.</content>
public sealed partial class QuestPointRewardData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        VerifyReward(FreeRewardId, service.RewardRepository, findings);
        VerifyReward(SeasonPassRewardId, service.RewardRepository, findings);
        findings.AddRefErrors(this);
        return findings.Result;
    }

    private static void VerifyReward(int rewardId, RewardRepository rewards, Findings findings)
    {
        findings.RequireRow(rewards.Get(rewardId), rewardId);
        findings.Require(rewards.GetData(rewardId) is { Elements.Count: 1 }, $"RewardData의 보상 개수가 비정상 입니다. {rewardId}");
    }
}
