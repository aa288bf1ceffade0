/*
 * Checks that the region, campaign stages and reward group named by an expedition exist, and
 * gathers what is missing into one report.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an expedition.</content>
public sealed partial class ExpeditionData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // An area below 1 means no region and is not looked up.
        findings.Require(
            ExpeditionArea < 1 || service.ExpeditionAreaRepository.Get(ExpeditionArea) != null, "ExpeditionAreaData ExpeditionArea가 존재하지 않습니다.");
        // Both ends count: 5 to 7 looks up 5, 6 and 7, so a gap between them is reported too. An
        // end below the start checks nothing.
        for (int id = CampaignIdStart; id <= CampaignIdEnd; id++)
            findings.Require(service.CampaignRepository.Get(id) != null, "CampaignData CampaignId가 존재하지 않습니다.");
        findings.Require(
            service.ExpeditionRewardRepository.GetSameRewardOnlyOne(ExpeditionRewardId) != null,
            "ExpeditionRewardData ExpeditionRewardId가 존재하지 않습니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
