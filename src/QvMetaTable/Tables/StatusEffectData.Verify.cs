using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a buff or a debuff.</content>
public sealed partial class StatusEffectData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.FunctionSetRepository.Get(FunctionSet) != null, "FunctionSetData FunctionSet이 존재하지 않습니다.");
        return findings.Result;
    }
}
