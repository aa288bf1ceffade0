using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a hero.</content>
public sealed partial class UnitData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(service.StringRepository.Get(StrName) != null, $"StrName이 존재하지 않습니다. {StrName}");
        findings.Require(service.StringRepository.Get(StrNameAwaken) != null, $"StrNameAwaken이 존재하지 않습니다. {StrNameAwaken}");

        CostumeType? normal = FindCostumeType(nameof(NormalCostumeId), NormalCostumeId, service, findings);
        findings.Require(normal == CostumeType.Normal, $"NormalCostumeId이 기본 코스튬이지만 등급이 Normal이 아닙니다. {normal}");
        if (CanAwaken)
        {
            CostumeType? awaken = FindCostumeType(nameof(AwakenCostumeId), AwakenCostumeId, service, findings);
            findings.Require(awaken == CostumeType.Awaken, $"AwakenCostumeId이 각성 코스튬이지만 등급이 Awaken이 아닙니다. {awaken}");
        }

        findings.Require(SoulStoneId == 0 || service.ItemRepository.Get(SoulStoneId) != null, $"SoulStoneId이 존재하지 않습니다. {SoulStoneId}");
        findings.Require(LegendPieceId == 0 || service.ItemRepository.Get(LegendPieceId) != null, $"LegendPieceId가 존재하지 않습니다. {LegendPieceId}");
        findings.Require(SoulStoneId != 0 || LegendPieceId != 0, "SoulStoneId, LegendPieceId 둘다 0 입니다.");
        findings.AddRefErrors(this);
        return findings.Result;
    }

    private static CostumeType? FindCostumeType(string column, int costumeId, MetaTableService service, Findings findings)
    {
        UnitCostumeData? costume = service.UnitCostumeRepository.Get(costumeId);
        if (costume != null)
            return costume.CostumeType;
        findings.Add($"{column}이 존재하지 않습니다. {costumeId}");
        return null;
    }
}
