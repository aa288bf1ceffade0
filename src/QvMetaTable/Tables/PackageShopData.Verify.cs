/*
 * Checks whether a package row fits together: purchase limit, price, appearance condition and
 * store ids. Verify creates one Findings object and hands it to VerifyPrice and RequireStoreId, so
 * one run can report several problems. What VerifyPrice demands depends on PriceType, and for
 * CurrencyAndCharge it also reads the products of the package.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a package.</content>
public sealed partial class PackageShopData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            PackagePurchaseLimitType != PackagePurchaseLimitType.Undefined, $"PackagePurchaseLimitType이 비정상 적입니다. {PackagePurchaseLimitType}");
        VerifyPrice(service, findings);
        // None and Schedule pass with whatever value; another condition needs a value of at least
        // 1.
        findings.Require(
            AppearCondition is AppearCondition.None or AppearCondition.Schedule || AppearConditionValue >= 1,
            $"AppearCondition이 None이 아니지만 AppearConditionValue값이 존재하지 않습니다. {AppearConditionValue}");
        // A cash package with IsAdminActive off may leave its store ids empty.
        if (PriceType == PriceType.Cash && IsAdminActive)
        {
            RequireStoreId(nameof(AppStore), AppStore, findings);
            RequireStoreId(nameof(GooglePlay), GooglePlay, findings);
            RequireStoreId(nameof(OneStore), OneStore, findings);
        }

        findings.AddRefErrors(this);
        return findings.Result;
    }

    private static void RequireStoreId(string column, string? productId, Findings findings) =>
        findings.Require(!string.IsNullOrEmpty(productId), $"{column}이 Cash 인 상품은 IAP Product name 이 필요합니다.");

    private void VerifyPrice(MetaTableService service, Findings findings)
    {
        if (PriceType == PriceType.CurrencyAndCharge)
        {
            // Only as many prices are checked as purchases are allowed: with a count of 3, the
            // first three must be at least 1 and later entries are ignored.
            foreach (int price in ChargePriceAmount.Take(PackagePurchaseCount))
                findings.Require(price >= 1, $"구매 가격이 비정상 적입니다. ChargePriceAmount{price}");
        }

        // Cash and Free are exempt from needing an id, and Free is held to exactly 0 further down.
        findings.Require(
            PriceType is PriceType.Cash or PriceType.Free || PriceTypeId >= 1, $"PriceType이 {PriceType} 이나, PriceTypeId가 비정상 적입니다.");
        if (PriceType is PriceType.Currency or PriceType.CurrencyAndCharge)
            findings.RequireRow(service.CurrencyRepository.Get(PriceTypeId), $"PriceTypeId:{PriceTypeId}");
        if (PriceType == PriceType.CurrencyAndCharge)
        {
            // Such a package may contain only AP products. Each other product gets its own finding
            // with its row id.
            foreach (PackageProductData product in service.PackageProductRepository.GetByProductListId(ProductListId))
            {
                findings.Require(
                    product.ProductType == ProductType.AP,
                    $"PackageProductData가 AP가 아닙니다. productId:{product.Id} ProductListId:{ProductListId}");
            }
        }

        if (PriceType == PriceType.Free)
        {
            findings.Require(PriceTypeId == 0, "Free 상품에 PriceTypeId 가 존재합니다");
            findings.Require(PriceAmount == 0, "Free 상품에 PriceAmount 가 존재합니다.");
            // None would leave a free package without a purchase limit, so some other limit type
            // has to be set.
            findings.Require(PackagePurchaseLimitType != PackagePurchaseLimitType.None, "Free 상품의 구매 제한이 None 입니다.");
        }
    }
}
