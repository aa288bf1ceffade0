using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a sky island and its stages.</content>
public sealed partial class SkyIslandData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.CurrencyRepository.Get(ApCurrencyId) != null, "CurrencyData ApCurrencyId가 존재하지 않습니다.");
        for (int id = MinStageId; id <= MaxStageId; id++)
        {
            SkyIslandStageData? stage = service.SkyIslandStageRepository.Get(id);
            if (stage == null)
                findings.Add("SkyIslandStageData SkyIslandStageId가 존재하지 않습니다.");
            else
                findings.Require(stage.IslandType == IslandType, "SkyIslandStageData IslandType이 SkyIslandData와 다릅니다.");
        }

        findings.AddRefErrors(this, Id);
        return findings.Result;
    }
}
