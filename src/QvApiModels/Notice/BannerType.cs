namespace QvApiModels.Notice;

/// <summary>Where a banner is shown.</summary>
public enum BannerType
{
    Main = 0,
    Sub = 1,
    Side = 2,
    Sns = 3,
}
