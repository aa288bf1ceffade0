namespace QvApiModels.Guild;

/// <summary>A member's row in a ranking by raid damage or war points.</summary>
public sealed class Rank
{
    public long UserId { get; set; }
    public string? NickName { get; set; }
    public long Order { get; set; }
    public int Score { get; set; }
    public int ThumbnailId { get; set; }
    public int FrameMetaId { get; set; }
    public int TitleMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int UserLevel { get; set; }
}
