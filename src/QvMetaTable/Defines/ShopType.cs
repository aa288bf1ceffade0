namespace QvMetaTable.Defines;

/// <summary>The shops that renew their goods.</summary>
public enum ShopType
{
    Normal = 0,
    Guild = 1,
    League = 2,
    Mileage = 3,
}
