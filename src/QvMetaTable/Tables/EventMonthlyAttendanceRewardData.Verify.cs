using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a day of an attendance calendar.</content>
public sealed partial class EventMonthlyAttendanceRewardData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.RewardRepository.Get(RewardId) != null, "RewardData Reward가 존재하지 않습니다.");
        return findings.Result;
    }
}
