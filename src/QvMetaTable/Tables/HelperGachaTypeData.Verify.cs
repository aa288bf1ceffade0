/*
 * Checks that a helper draw has at least one group row, then passes the same findings through the
 * price and reference checks before reading the result.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a draw.</content>
public sealed partial class HelperGachaTypeData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.RequireRow(service.HelperGachaGroupRepository.GetValues().FirstOrDefault(row => row.GachaGroupId == GachaGroupId), GachaGroupId);
        VerifyPrices(service, findings);
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
