/*
 * Checks that the campaign stage from which a row of grade rates holds exists in the campaign
 * table; the rates themselves are not examined.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of the grades that appear.</content>
public sealed partial class ExpeditionRateData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.CampaignRepository.Get(ProgressCampaignId) != null, "CampaignData ProgressCampaignId가 존재하지 않습니다.");
        return findings.Result;
    }
}
