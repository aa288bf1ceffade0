/*
 * Checks that an enemy has a name key that the string table knows and a row of unit stats.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an enemy.</content>
public sealed partial class MonsterData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // An empty key is not looked up, so a monster without a name gets one finding from these
        // two checks.
        if (findings.Require(!string.IsNullOrEmpty(StrName), "StrName이 Null 입니다."))
            findings.Require(service.StringRepository.Get(StrName) != null, $"StrName이 존재하지 않습니다. {StrName}");
        findings.Require(service.UnitStatRepository.Get(StatId) != null, $"StatId이 존재하지 않습니다. {StatId}");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
