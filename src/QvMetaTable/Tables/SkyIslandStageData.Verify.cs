using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a sky island stage.</content>
public sealed partial class SkyIslandStageData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.RewardRepository.Get(ClearRewardId) != null, "RewardData ClearRewardId가 존재하지 않습니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
