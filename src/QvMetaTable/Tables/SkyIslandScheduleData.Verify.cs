using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an opening time.</content>
public sealed partial class SkyIslandScheduleData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.SkyIslandRepository.Get(IslandId) != null, "SkyIslandData IslandId가 존재하지 않습니다.");
        return findings.Result;
    }
}
