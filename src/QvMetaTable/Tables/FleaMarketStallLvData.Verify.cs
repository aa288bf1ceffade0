/*
 * Checks one stall level against the currency and stall tables, gathering failures in one Findings
 * so that a single run can report several.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a level of a stall.</content>
public sealed partial class FleaMarketStallLvData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // The message carries the index from 0, so "1" means the second currency.
        for (int i = 0; i < UpgradeCurrencies.Length; i++)
            findings.Require(service.CurrencyRepository.Get(UpgradeCurrencies[i].Id) != null, $"CurrencyData UpgradeCurrencies {i} 가 존재하지 않습니다.");
        // StallLvGroupNum is not the stall's Id, hence the scan; one matching stall is enough.
        findings.Require(
            service.FleaMarketStallRepository.GetValues().Any(stall => stall.StallLvGroupNum == StallLvGroupNum),
            "FleaMarketStallData StallLvGroupNum 가 존재하지 않습니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
