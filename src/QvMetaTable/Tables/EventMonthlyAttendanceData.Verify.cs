/*
 * Checks that the calendar's reward group has at least one row and that its texts hold no #REF!
 * left by a spreadsheet.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an attendance calendar.</content>
public sealed partial class EventMonthlyAttendanceData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            service.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(RewardGroupNum).Count > 0,
            "RewardGroupNum RewardGroupNum가 존재하지 않습니다.");
        findings.AddRefErrors(this);
        // The backgrounds lie one level down in nested objects, so each is tested here by itself.
        foreach (WeekBGName week in WeekBgNames)
            findings.Require(!VerifyUtils.ContainsRefErrorString(week.WeekBG), "WeekBG' 칼럼에 #REF! 문자열이 들어있습니다.");
        return findings.Result;
    }
}
