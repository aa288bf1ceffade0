namespace QvApiModels.Notice;

/// <summary>A language's file of banners on the content host.</summary>
public sealed class BannerResponse
{
    public List<Banner>? Banner { get; set; }
}
