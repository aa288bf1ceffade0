using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of an article of a shop.</content>
public sealed partial class ShopProductData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        switch (GoodsType)
        {
            case RewardType.Currency:
                findings.Require(GoodsId != Currency.CONSUME_DIA_ID, $"CurrencyData 지급할수 없는 ID 입니다. {GoodsId}");
                findings.RequireRow(service.CurrencyRepository.Get(GoodsId), GoodsId);
                break;
            case RewardType.Item:
                findings.RequireRow(service.ItemRepository.Get(GoodsId), GoodsId);
                break;
            case RewardType.Hero:
                findings.Require(service.UnitRepository.Get(GoodsId) != null, $"Hero {GoodsId} 가 존재하지 않습니다.");
                break;
            case RewardType.Helper:
                findings.Require(service.HelperRepository.Get(GoodsId) != null, $"Helper {GoodsId}가 존재하지 않습니다.");
                break;
            default:
                findings.Add($"지원하지 않는 타입입니다. {GoodsType}");
                return findings.Result;
        }

        findings.Require(GoodsValue >= 1, $"Count {GoodsValue}가 비정상입니다.");
        return findings.Result;
    }
}
