namespace QvApiModels.Notice;

public sealed class BannerResponse
{
    public List<Banner>? Banner { get; set; }
}
