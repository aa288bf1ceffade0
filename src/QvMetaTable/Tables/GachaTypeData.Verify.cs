/*
 * Gives the derived draw tables a shared check of both regular ways to pay; they pass in their own
 * Findings, to which each failure is added.
 */
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of the prices.</content>
public abstract partial class GachaTypeData
{
    private protected void VerifyPrices(MetaTableService service, Findings findings)
    {
        // The discount currency and its amounts are not examined in this method.
        findings.RequireRow(service.CurrencyRepository.Get(CurrencyId1), CurrencyId1);
        RequirePrice(nameof(CurrencyAmountForOne1), CurrencyAmountForOne1, findings);
        RequirePrice(nameof(CurrencyAmountForTen1), CurrencyAmountForTen1, findings);
        findings.RequireRow(service.CurrencyRepository.Get(CurrencyId2), CurrencyId2);
        RequirePrice(nameof(CurrencyAmountForOne2), CurrencyAmountForOne2, findings);
        RequirePrice(nameof(CurrencyAmountForTen2), CurrencyAmountForTen2, findings);
    }

    /// <summary>
    /// An amount of 1 passes and 0 fails, so a free draw is reported.
    /// </summary>
    private static void RequirePrice(string column, int amount, Findings findings) =>
        findings.Require(amount >= 1, $"{column}이 잘못된 값입니다. {amount}");
}
