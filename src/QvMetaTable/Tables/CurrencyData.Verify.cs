/*
 * Checks how a currency refers to the one it is exchanged for.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a currency.</content>
public sealed partial class CurrencyData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // Ver 2 with ExchangeCurrencyId 0 fails here only, since the next check takes 0 as no
        // reference.
        findings.Require(Ver == 0 || ExchangeCurrencyId != 0, "Ver 이 0이 아닐경우, ExchangeCurrencyId 가 존재해야 합니다.");
        findings.Require(
            ExchangeCurrencyId == 0 || service.CurrencyRepository.Get(ExchangeCurrencyId) != null,
            "ExchangeCurrencyId 에 해당하는 CurrencyData데이터가 없습니다.");
        return findings.Result;
    }
}
