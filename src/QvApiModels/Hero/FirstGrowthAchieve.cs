namespace QvApiModels.Hero;

/// <summary>Who reached a growth score before everybody else.</summary>
public sealed class FirstGrowthAchieve
{
    public long UserId { get; set; }
    public int GrowthScore { get; set; }
    public int ThumbnailMetaId { get; set; }
    public string? Nickname { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
}
