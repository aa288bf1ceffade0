using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a costume.</content>
public sealed partial class UnitCostumeData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        if (findings.Require(service.UnitRepository.Get(UnitId) != null, $"유닛이 존재하지 않습니다. {UnitId}"))
            findings.AddRefErrors(this);
        return findings.Result;
    }
}
