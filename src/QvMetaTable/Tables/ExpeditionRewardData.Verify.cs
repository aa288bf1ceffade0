using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a reward of an expedition.</content>
public sealed partial class ExpeditionRewardData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        VerifyReward(RewardType, RewardId, service, findings);
        return findings.Result;
    }

    /// <summary>Items, currencies and heroes must exist. The other types are not looked at.</summary>
    internal static void VerifyReward(ExpeditionRewardType type, int id, MetaTableService service, Findings findings)
    {
        (string table, bool exists) = type switch
        {
            ExpeditionRewardType.Item => ("ItemData", service.ItemRepository.Get(id) != null),
            ExpeditionRewardType.Currency => ("CurrencyData", service.CurrencyRepository.Get(id) != null),
            ExpeditionRewardType.Hero => ("UnitData", service.UnitRepository.Get(id) != null),
            _ => ("", true),
        };
        findings.Require(exists, $"{table}가 존재하지 않습니다. {id}");
    }
}
