using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a skill.</content>
public sealed partial class ActiveSkillData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(!string.IsNullOrEmpty(FunctionSet), "ActiveSkillData FunctionSet 이 Null입니다.");
        findings.Require(service.FunctionSetRepository.Get(FunctionSet) != null, $"FunctionSetData {FunctionSet} 이 존재하지 않습니다.");
        return findings.Result;
    }
}
