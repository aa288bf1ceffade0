/*
 * Checks the currencies for continuing a lost battle, reporting each bad entry by its index from
 * 0.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a battle mode.</content>
public sealed partial class GameModeData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        for (int i = 0; i < ContinueCurrencyIds.Length; i++)
        {
            int id = ContinueCurrencyIds[i].Id;
            // An id of 0 or less passes without a lookup; 5 would need a currency row.
            findings.Require(id <= 0 || service.CurrencyRepository.Get(id) != null, $"CurrencyData continueCurrencyIds {i}가 존재하지 않습니다.");
        }

        return findings.Result;
    }
}
