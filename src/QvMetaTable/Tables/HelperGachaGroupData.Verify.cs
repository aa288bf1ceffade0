/*
 * Checks that a grade row points to an existing custom group and an existing pool and has a rate
 * of at least 1.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a grade of a draw.</content>
public sealed partial class HelperGachaGroupData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            service.HelperGachaCustomRepository.GetValues().Any(row => row.CustomGroupId == CustomGroupId),
            $"HelperGachaCustomData에 CustomGroupId가 존재하지 않습니다. {CustomGroupId}");
        findings.Require(Rate >= 1, "Rate값이 0 이하입니다.");
        // FirstOrDefault gives null when no row has this number, and RequireRow reports that null.
        // One matching row is enough.
        findings.RequireRow(service.HelperGachaRepository.GetValues().FirstOrDefault(row => row.GachaNum == GachaNum), $"GachaNum {GachaNum}");
        return findings.Result;
    }
}
