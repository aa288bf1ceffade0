namespace QvApiModels.Store;

public enum ShopType
{
    Normal = 0,
    Guild = 1,
    League = 2,
    Mileage = 3,
}
