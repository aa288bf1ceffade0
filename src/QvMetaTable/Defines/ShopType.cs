namespace QvMetaTable.Defines;

/// <summary>The shops that renew their goods.</summary>
public enum ShopType
{
    Normal = 0,
    Guild = 1,
    League = 2,

    /// <summary>The Guest Shop. Players know mileage as Guest Coins.</summary>
    Mileage = 3,
}
