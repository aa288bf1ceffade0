using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a reward.</content>
public sealed partial class RewardData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        foreach ((RewardType type, int id, int count) in GetEntries())
            VerifyData(type, id, count, service, findings);
        findings.AddRefErrors(this);
        return findings.Result;
    }

    /// <summary>Checks an entry. It has one finding at most.</summary>
    private static bool VerifyData(RewardType type, int metaId, int count, MetaTableService service, Findings findings)
    {
        switch (type)
        {
            case RewardType.Undefined:
                return findings.Require(metaId == 0 && count == 0, $"RewardType이 Undefined 이나, 값이 존재합니다. id: {metaId} count: {count}");
            case RewardType.Currency:
                return findings.Require(service.CurrencyRepository.Get(metaId) != null, $"Currency {metaId} 가 존재하지 않습니다.")
                    && findings.Require(metaId != Currency.CONSUME_DIA_ID, $"CurrencyData {metaId}은 사용되어서는 안됩니다.")
                    && findings.Require(count != 0, $"Count {count}가 비정상입니다.");
            case RewardType.Item:
                ItemData? item = service.ItemRepository.Get(metaId);
                return findings.Require(item != null, $"Item {metaId} 이 존재하지 않습니다.")
                    && findings.Require(item!.Category != ItemCategory.Costume, "Costume 은 ItemData로 지급할 수 없습니다.")
                    && findings.Require(count > 0, $"Count {count}가 비정상입니다.");
            case RewardType.Hero:
                return findings.Require(service.UnitRepository.Get(metaId) != null, $"Hero {metaId} 가 존재하지 않습니다.")
                    && findings.Require(count > 0, $"Count {count}가 비정상입니다.");
            case RewardType.UserExp:
                return findings.Require(count > 0, $"Count {count}가 비정상입니다.");
            case RewardType.Helper:
                return findings.Require(service.HelperRepository.Get(metaId) != null, $"Helper {metaId}가 존재하지 않습니다.");
            case RewardType.HeroCostume:
                return findings.Require(service.UnitCostumeRepository.Get(metaId) != null, "UnitCostumeData가 존재하지 않습니다.");
            default:
                return findings.Require(false, $"지원하지 않는 보상 타입 RewardType {type}입니다.");
        }
    }
}
