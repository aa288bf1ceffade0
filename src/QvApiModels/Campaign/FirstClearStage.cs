namespace QvApiModels.Campaign;

/// <summary>Who cleared a milestone stage before everybody else.</summary>
public sealed class FirstClearStage
{
    public long UserId { get; set; }
    public int StageId { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public string? Nickname { get; set; }
    public int RankingFirstAchievedDataId { get; set; }
}
