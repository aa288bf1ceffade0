namespace QvApiModels.Store;

/// <summary>The shops that have a stand. In a path the name is used.</summary>
public enum ShopType
{
    Normal = 0,
    Guild = 1,
    League = 2,
    Mileage = 3,
}
