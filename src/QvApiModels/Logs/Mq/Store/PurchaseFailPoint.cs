/*
 * Numbers the kinds of purchase failure with explicit values that have gaps.
 * PurchaseErrorLogRequest holds its FailPoint as an int, so a member needs a cast to go there.
 */
namespace QvApiModels.Logs.Mq.Store;

/// <summary>Codes in the store service's log messages.</summary>
public enum PurchaseFailPoint
{
    MetaLoadFail = 1,
    EmptyPackageProductCount = 2,
    InvalidStoreType = 11,
    InvalidPriceType = 12,
    InvalidPrice = 13,
    InvalidShopId = 14,
    InvalidRelayPackage = 15,
    ExpiredPackage = 16,
    InvalidPurchaseTime = 21,
    InvalidUserPurchaseTime = 22,
    InvalidPurchaseCount = 23,
    AddCountFail = 31,
    VeskFail = 101,
    VeskValidateFail = 102,
    InventoryTransaction = 111,
    Period = 121,
    SeasonPass = 131,
    EventSeasonPass = 132,
}
