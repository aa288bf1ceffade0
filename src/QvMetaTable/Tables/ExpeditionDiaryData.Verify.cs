/*
 * Checks a diary entry's reward and its subject, handing the reward lookup to
 * ExpeditionRewardData.VerifyReward, which writes into the same findings.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a diary entry.</content>
public sealed partial class ExpeditionDiaryData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // VerifyReward lets other types pass, so they are turned down here first. Only an id and
        // count that are both 0 skip the lookup; id 0 with count 5 is still looked up.
        if (RewardType is not (ExpeditionRewardType.Item or ExpeditionRewardType.Currency or ExpeditionRewardType.Hero))
            findings.Add($"지원하지 않는 타입입니다. {RewardType}");
        else if (RewardId != 0 || RewardCount != 0)
            ExpeditionRewardData.VerifyReward(RewardType, RewardId, service, findings);

        // DiaryType decides which table TypeReferenceId belongs to; a type outside these three
        // passes without a lookup.
        bool exists = DiaryType switch
        {
            DiaryType.Hero => service.UnitRepository.Get(TypeReferenceId) != null,
            DiaryType.Helper => service.HelperRepository.Get(TypeReferenceId) != null,
            DiaryType.Area => service.ExpeditionAreaRepository.Get(TypeReferenceId) != null,
            _ => true,
        };
        findings.Require(exists, $"HeroData DiaryType.{DiaryType} referenceId가 존재하지 않습니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
