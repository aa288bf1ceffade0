/*
 * Checks that a choosable helper exists and that its custom group has draw rows.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a helper who can be chosen.</content>
public sealed partial class HelperGachaCustomData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // CustomGroupId is not the key of the group table, so the rows are scanned; the first
        // match is enough.
        findings.RequireRow(
            service.HelperGachaGroupRepository.GetValues().FirstOrDefault(row => row.CustomGroupId == CustomGroupId), $"CustomGroupId {CustomGroupId}");
        findings.RequireRow(service.HelperRepository.Get(HelperId), HelperId);
        return findings.Result;
    }
}
