/*
 * Checks that the campaign stage, currency and visiting customers named by a stall exist, then
 * looks for spreadsheet reference errors.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a stall.</content>
public sealed partial class FleaMarketStallData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // The value is a campaign id only under StageReach; under other condition types it is not
        // looked up.
        findings.Require(
            BuyUnlockConditionType != BuyUnlockConditionType.StageReach || service.CampaignRepository.Get(BuyUnlockConditionValue) != null,
            "CampaignData BuyUnlockConditionValue가 존재하지 않습니다.");
        findings.Require(service.CurrencyRepository.Get(BuyCurrencyId) != null, "CurrencyData BuyCurrencyId가 존재하지 않습니다.");
        for (int i = 0; i < VisitCustomers.Length; i++)
        {
            // Unlike empty gift slots of a customer, an id of 0 is not exempt here and is looked
            // up too.
            findings.Require(
                service.FleaMarketCustomerRepository.Get(VisitCustomers[i].Id) != null, $"FleaMarketCustomerData VisitCustomers {i} 가 존재하지 않습니다.");
        }

        findings.AddRefErrors(this);
        return findings.Result;
    }
}
