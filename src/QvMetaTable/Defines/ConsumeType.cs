namespace QvMetaTable.Defines;

/// <summary>What using up an item brings.</summary>
public enum ConsumeType
{
    None = 0,
    GetCurrency = 1,
    GetApCurrency = 2,
    GetBySelectList = 3,
    FastAutoRewardAll = 4,
    FastAutoRewardGold = 5,
    FastAutoRewardHeroExp = 6,
    FastAutoRewardSoulPiece = 7,
    FastAutoRewardCustomerGift = 8,
}
