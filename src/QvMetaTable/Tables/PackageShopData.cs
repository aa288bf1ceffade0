using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A package of the package shop.</summary>
[CsvObject]
public sealed partial class PackageShopData
{
    public int Id { get; init; }
    public MainPackageCategory MainPackageCategory { get; init; }
    public int SubPackageCategoryNum { get; init; }
    [NamePart] public string? SubIconResource { get; init; }
    public int PackagePageIndex { get; init; }
    public PackageLayoutType PackageLayoutType { get; init; }
    [NamePart] public string? PackageResource { get; init; }
    [Plain] public string? GooglePlay { get; init; }
    [Plain] public string? AppStore { get; init; }
    [Plain] public string? OneStore { get; init; }
    [Plain] public string? Huawei { get; init; }

    /// <summary>Won for cash, otherwise an amount of the currency PriceTypeId.</summary>
    public int PriceAmount { get; init; }
    [Plain] public string? PriceAmountUsd { get; init; }
    public PackagePurchaseLimitType PackagePurchaseLimitType { get; init; }

    /// <summary>How often the package can be bought in a period. 0 for no limit.</summary>
    public int PackagePurchaseCount { get; init; }
    public AppearCondition AppearCondition { get; init; }

    /// <summary>The user level, the hero or the campaign stage.</summary>
    public int AppearConditionValue { get; init; }
    public DateTime SaleStartDate { get; init; }
    public DateTime SaleEndDate { get; init; }

    /// <summary>Above 0 for offers that end. The server opens them.</summary>
    public int SaleMinute { get; init; }
    public PriceType PriceType { get; init; }
    [RowKey("currency_data")] public int PriceTypeId { get; init; }

    /// <summary>The package holds all rows of package_product_data with this number.</summary>
    [RowKey("package_product_data.ProductListId")] public int ProductListId { get; init; }
    [SpriteName] public string? MainCategoryTagIcon { get; init; }
    public bool ShowProductList { get; init; }

    /// <summary>The length of the period for the limit PerPeriod.</summary>
    public int ActivationDays { get; init; }
    [RowKey("currency_data")] public int DailyRewardCurrencyId { get; init; }
    public int DailyRewardAmount { get; init; }

    /// <summary>The price of the first, second ... charge of a day. The last one stays.</summary>
    [CsvListColumn("ChargePriceAmount", 3, 1)]
    public int[] ChargePriceAmount { get; init; } = [];
    [StringKey] public string? PackageName { get; init; }

    /// <summary>The event to which an event season pass belongs.</summary>
    [Plain] public int PackageLayoutReferenceId { get; init; }
    public int PackageShopVer { get; init; }
    public bool IsShowPopup { get; init; }
    public int PageResourcePresetNum { get; init; }
    public int PopupResourcePresetNum { get; init; }
    public int PackageEfficiency { get; init; }
    [StringKey] public string? StrLabelTitle { get; init; }
    [StringKey] public string? StrSaleDate { get; init; }
    [StringKey] public string? StrDia { get; init; }
    public int OrderNum { get; init; }
    public bool IsAdminActive { get; init; }
    public int RelayPackageGroupOrderNum { get; init; }

    /// <summary>The package that must be bought before this one.</summary>
    [RowKey("package_shop_data")] public int RelayBeforePackageId { get; init; }

    /// <summary>The price of the next charge after so many today, or null when there is none left. The last price stays.</summary>
    public int? GetChargePrice(int chargeCount) => chargeCount < PackagePurchaseCount && ChargePriceAmount.Length > 0
        ? ChargePriceAmount[Math.Min(chargeCount, ChargePriceAmount.Length - 1)]
        : null;

    public override string ToString() => RowText.Of(
        this,
        nameof(Id), nameof(MainPackageCategory), nameof(SubPackageCategoryNum), nameof(PackagePageIndex), nameof(PackageLayoutType),
        nameof(PackagePurchaseLimitType), nameof(ActivationDays), nameof(DailyRewardCurrencyId), nameof(DailyRewardAmount), nameof(PackagePurchaseCount),
        nameof(AppearCondition), nameof(AppearConditionValue), nameof(SaleStartDate), nameof(SaleEndDate), nameof(SaleMinute), nameof(MainCategoryTagIcon),
        nameof(SubIconResource), nameof(PackageResource), nameof(PriceType), nameof(PriceTypeId), nameof(GooglePlay), nameof(AppStore), nameof(OneStore),
        nameof(PriceAmount), nameof(PriceAmountUsd), nameof(ProductListId), nameof(ShowProductList), nameof(ChargePriceAmount), nameof(PackageName),
        nameof(PackageLayoutReferenceId), nameof(PackageShopVer), nameof(PageResourcePresetNum), nameof(PopupResourcePresetNum), nameof(PackageEfficiency),
        nameof(StrLabelTitle), nameof(StrSaleDate), nameof(StrDia), nameof(OrderNum), nameof(IsAdminActive), nameof(RelayPackageGroupOrderNum),
        nameof(RelayBeforePackageId));
}
