using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an advent season: it needs a field theme of its own for every stage.</content>
public sealed partial class AdventLobbyData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        int themes = service.AdventFieldRepository.GetNotRaidGroupDatas(OperationGroupNum).DistinctBy(field => field.FieldType).Count();
        findings.Require(
            themes >= EliteStageValue + NormalStageValue,
            $"OperationGroupNum:{OperationGroupNum} 해당하는 AdventMainBossType:Normal / Elite 종류가 부족합니다.");
        return findings.Result;
    }
}
