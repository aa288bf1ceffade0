/*
 * Checks that an attendance reward exists, holds no user experience and asks for at least one
 * block.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a reward for guild attendance.</content>
public sealed partial class GuildAttendanceData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.RewardRepository.Get(RewardId) != null, $"보상이 존재하지 않습니다. {RewardId}");
        // A missing reward passes here because the check above has already looked for it, and a
        // reward with no elements passes too.
        findings.Require(
            service.RewardRepository.GetData(RewardId) is not { } reward || reward.Elements.TrueForAll(entry => entry.RewardType != RewardType.UserExp),
            "길드 출석 보상으로 경험치 지급시 문제가 발생합니다.");
        findings.Require(BlockCount >= 1, $"블록 카운트가 0 이하 입니다. {BlockCount}");
        return findings.Result;
    }
}
