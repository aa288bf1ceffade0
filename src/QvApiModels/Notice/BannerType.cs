namespace QvApiModels.Notice;

public enum BannerType
{
    Main = 0,
    Sub = 1,
    Side = 2,
    Sns = 3,
}
