/*
 * Checks one entry of a helper pool: the kind of prize decides which repository must hold its id,
 * and the rate must be at least 1, with both problems gathered in one Findings object.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something in a pool.</content>
public sealed partial class HelperGachaData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        switch (GachaType)
        {
            case HelperGachaType.Currency:
                findings.Require(service.CurrencyRepository.Get(GachaId) != null, $"CurrencyData doesn't exist {GachaId}");
                break;
            case HelperGachaType.Item:
                findings.Require(service.ItemRepository.Get(GachaId) != null, $"ItemData doesn't exist {GachaId}");
                break;
            case HelperGachaType.CustomHelper:
                // No table is searched for this type. An id of 5 is a finding here, whether or not
                // a row with that number exists.
                findings.Require(GachaId == 0, "CustomHelper 는 GachaId가 0이어야 합니다.");
                break;
            default:
                findings.Add($"invalid GachaType {GachaId}");
                break;
        }

        findings.Require(Rate >= 1, $"invalid Rate value {Rate}");
        return findings.Result;
    }
}
