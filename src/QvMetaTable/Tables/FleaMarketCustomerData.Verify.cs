/*
 * Checks the hero behind a customer and the rewards of its gifts, then looks for spreadsheet
 * reference errors.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a customer.</content>
public sealed partial class FleaMarketCustomerData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // Only the two hero types need a unit; for other types ReferenceHeroId is not looked up.
        bool isHero = CustomerType is CustomerType.HeroCommon or CustomerType.HeroVip;
        findings.Require(!isHero || service.UnitRepository.Get(ReferenceHeroId) != null, "HeroData ReferenceHeroId가 존재하지 않습니다.");
        for (int i = 0; i < GiftRewards.Length; i++)
        {
            // An id of 0 or below marks an empty gift slot. The index in the message counts from
            // 0.
            int rewardId = GiftRewards[i].Id;
            findings.Require(rewardId <= 0 || service.RewardRepository.Get(rewardId) != null, $"RewardData GiftRewards {i} 가 존재하지 않습니다.");
        }

        findings.AddRefErrors(this);
        return findings.Result;
    }
}
