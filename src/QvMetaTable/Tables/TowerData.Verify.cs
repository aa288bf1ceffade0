using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a tower floor.</content>
public sealed partial class TowerData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.RewardRepository.Get(FirstRewardId) != null, "RewardData FirstRewardId not exist.");
        findings.Require(service.RewardRepository.Get(RepeatRewardId) != null, "RewardData RepeatRewardId 존재하지 않습니다.");
        VerifyCondition(nameof(ConditionVictory1), ConditionVictory1, service, findings);
        VerifyCondition(nameof(ConditionVictory2), ConditionVictory2, service, findings);
        VerifyCondition(nameof(ConditionVictory3), ConditionVictory3, service, findings);
        findings.AddRefErrors(this, Id);
        return findings.Result;
    }

    private static void VerifyCondition(string column, int id, MetaTableService service, Findings findings) =>
        findings.Require(service.TowerConditionsVictoryRepository.Get(id) != null, $"TowerConditionsVictoryData {column} 존재하지 않습니다.");
}
