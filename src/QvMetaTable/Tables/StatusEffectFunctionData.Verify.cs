using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a function of a status effect.</content>
public sealed partial class StatusEffectFunctionData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(string.IsNullOrEmpty(FxId) || service.FunctionFxRepository.Get(FxId) != null, "FunctionFxData Fx가 존재하지 않습니다.");
        return findings.Result;
    }
}
