using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an advent field.</content>
public sealed partial class AdventFieldData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(FieldType != AdventFieldType.Undefined, $"AdventFieldData FieldType 이 {FieldType} 값입니다.");
        return findings.Result;
    }
}
