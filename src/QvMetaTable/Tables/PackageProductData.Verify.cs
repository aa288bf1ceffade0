/*
 * Checks a package entry in two parts that write into one Findings object. VerifyProduct picks the
 * repository by product type and looks the id up there, then the switch in Verify judges the
 * amount by its own type. Neither part stops the other, so an unknown id and a wrong amount are
 * reported together.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something in a package.</content>
public sealed partial class PackageProductData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        VerifyProduct(service, findings);
        switch (ProductAmountType)
        {
            case ProductAmountType.Normal:
                findings.Require(ProductAmount >= 1, $"ProductAmount 개수가 유효하지 않습니다. {ProductAmount}");
                break;
            case ProductAmountType.APFull:
                // Only 0 is valid here, the reverse of Normal: an amount of 1 passes there and
                // fails here.
                findings.Require(ProductAmount == 0, $"APFull은 ProductAmount가 0이어야 합니다. {ProductAmount}");
                break;
            default:
                findings.Add($"지원하지 않는 타입입니다. {ProductAmountType}");
                break;
        }

        return findings.Result;
    }

    private void VerifyProduct(MetaTableService service, Findings findings)
    {
        switch (ProductType)
        {
            case ProductType.Currency:
                // This currency cannot be handed out by a package even if its row exists, so the
                // ban stands apart from the lookup on the next line.
                findings.Require(ProductId != Currency.CONSUME_DIA_ID, $"CurrencyData 지급할수 없는 ID 입니다. {ProductId}");
                findings.RequireRow(service.CurrencyRepository.Get(ProductId), ProductId);
                break;
            case ProductType.Item:
                findings.RequireRow(service.ItemRepository.Get(ProductId), ProductId);
                break;
            case ProductType.Helper:
                findings.RequireRow(service.HelperRepository.Get(ProductId), ProductId);
                break;
            case ProductType.AP:
                findings.RequireRow(service.ApCurrencyRepository.Get(ProductId), ProductId);
                break;
            case ProductType.Hero:
                findings.RequireRow(service.UnitRepository.Get(ProductId), ProductId);
                break;
            case ProductType.HeroCostume:
                findings.RequireRow(service.UnitCostumeRepository.Get(ProductId), ProductId);
                break;
            default:
                // A new product type ends up here until it has a case that names its repository.
                findings.Add($"지원하지 않는 타입입니다. {ProductType}");
                break;
        }
    }
}
