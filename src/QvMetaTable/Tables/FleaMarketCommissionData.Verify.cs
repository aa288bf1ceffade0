/*
 * Checks that the customer and the quest named by a commission both exist. Neither id has a value
 * that means none, so 0 is looked up like any other.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a commission.</content>
public sealed partial class FleaMarketCommissionData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.FleaMarketCustomerRepository.Get(CustomerId) != null, "FleaMarketCustomerData CustomerId가 존재하지 않습니다.");
        findings.Require(service.QuestDataRepository.Get(QuestId) != null, "QuestData QuestId가 존재하지 않습니다.");
        return findings.Result;
    }
}
