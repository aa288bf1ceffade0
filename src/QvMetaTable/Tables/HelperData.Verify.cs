/*
 * Checks a helper's boosts, bonus block, texts and currency in a fixed order. FindFault returns
 * the first fault as text or null, and Verify turns that into the result pair.
 */
using QvMetaTable.Interface;

namespace QvMetaTable.Tables;

/// <content>The check of a helper. It ends with the first finding.</content>
public sealed partial class HelperData : IVerify
{
    private const int BoostCount = 3;

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        string? finding = FindFault(service);
        // The line break is added only to a real finding; success gives an empty report.
        return finding == null ? (true, "") : (false, finding + "\n");
    }

    private string? FindFault(MetaTableService service)
    {
        // Fewer than three boosts fail at once, while the loop below covers however many there
        // are.
        if (Boosts.Length < BoostCount)
            return "Boosts check length";
        for (int i = 0; i < Boosts.Length; i++)
        {
            // Messages count from 1, so index 0 is reported as Boost1.
            if (service.BoostRepository.Get(Boosts[i].Id) == null)
                return $"Boost{i + 1} boostData not exist";
            if (Boosts[i].Capacity <= 0)
                return $"Boost{i + 1} boostData check capacity";
        }

        if (service.BonusBlockRepository.Get(BonusBlockId) == null)
            return $"bonusBlockData not exist {BonusBlockId}";
        if (service.StringRepository.Get(StrName) == null)
            return $"strNameData not exist {StrName}";
        if (service.CurrencyRepository.Get(GetCurrencyId) == null)
            return $"currencyData check {GetCurrencyId}";
        if (Value <= 0)
            return $"Value check {Value}";
        if (service.StringRepository.Get(StrDesc) == null)
            return $"strDecsData not exist {StrDesc}";
        return null;
    }
}
