namespace QvApiModels.League;

/// <summary>Who reached a number of wins before everybody else.</summary>
public sealed class FirstAchieved
{
    public int FirstAchievedDataId { get; set; }
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int FrameMetaId { get; set; }
    public int ThumbnailMetaId { get; set; }
}
