/*
 * Checks one entry of a legend pool by looking its id up among currencies, units or items, as the
 * reward type says, and by requiring a rate of at least 1.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something in a pool.</content>
public sealed partial class LegendGachaData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        switch (GachaType)
        {
            case RewardType.Currency:
                findings.Require(service.CurrencyRepository.Get(GachaId) != null, $"CurrencyData doesn't exist {GachaId}");
                break;
            case RewardType.Hero:
                findings.Require(service.UnitRepository.Get(GachaId) != null, $"UnitData doesn't exist {GachaId}");
                break;
            case RewardType.Item:
                findings.Require(service.ItemRepository.Get(GachaId) != null, $"ItemData doesn't exist {GachaId}");
                break;
            // A reward type without a case above is a finding, so a new kind of prize needs its
            // own case and repository here.
            default:
                findings.Add($"invalid GachaType {GachaId}");
                break;
        }

        findings.Require(Rate >= 1, $"invalid Rate value {Rate}");
        return findings.Result;
    }
}
