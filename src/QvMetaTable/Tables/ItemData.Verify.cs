/*
 * Checks an item row, looking GetCurrencyId up only for the consume types GetCurrency and
 * GetApCurrency, each in its own repository.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an item.</content>
public sealed partial class ItemData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        if (ConsumeType == ConsumeType.GetCurrency)
            findings.RequireRow(service.CurrencyRepository.Get(GetCurrencyId), GetCurrencyId);
        if (ConsumeType == ConsumeType.GetApCurrency)
            findings.RequireRow(service.ApCurrencyRepository.Get(GetCurrencyId), GetCurrencyId);
        // Reads as an implication: a popup type other than Use passes with whatever value, while
        // Use fails with a value of 0.
        findings.Require(PopupType != ItemPopupType.Use || Value >= 1, $"Value값이 유효하지 않습니다. {Value}");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
