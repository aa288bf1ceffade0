/*
 * Collects the faults of one stage in two rounds: first both rewards are looked up, and a missing
 * one ends the check; then the reward type, the expedition and the wave units are tested together.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a campaign stage. Without its two rewards the rest is not looked at.</content>
public sealed partial class CampaignData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.RewardRepository.Get(ClearRewardId) != null, "RewardData ClearReward가 존재하지 않습니다.");
        RewardData? autoReward = service.RewardRepository.Get(AutoRewardId);
        findings.Require(autoReward != null, "RewardData AutoReward가 존재하지 않습니다.");
        if (!findings.None)
            return findings.Result;

        findings.Require(autoReward!.ProvideType == ProvideType.Multiply, "ProvideType AutoReward 제공 타입은 Multiply 여야 합니다.");
        // The range includes both ends: with CampaignIdStart 10 and CampaignIdEnd 20, stage 20 is
        // covered, while 21 needs another expedition.
        findings.Require(
            service.ExpeditionRepository.GetValues().Any(expedition => expedition.CampaignIdStart <= Id && Id <= expedition.CampaignIdEnd),
            "ExpeditionData가 존재하지 않습니다.");
        // Unit1 is needed only from two waves up.
        findings.Require(TotalWave <= 1 || Unit1 >= 1, "웨이브 유닛이 존재하지 않습니다.");
        findings.Require(WBM1Unit >= 1, "WB웨이브 유닛이 존재하지 않습니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
