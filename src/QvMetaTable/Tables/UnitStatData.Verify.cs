using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a unit's stats.</content>
public sealed partial class UnitStatData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(MinAtk >= 1, $"MinAtk 값이 0 이하입니다. {MinAtk}");
        return findings.Result;
    }
}
