namespace QvApiModels.Hero;

/// <summary>One row of the ranking by heroes' growth.</summary>
public sealed class GrowthRank
{
    public long UserId { get; set; }
    public int Order { get; set; }
    public string? NickName { get; set; }
    public int Score { get; set; }
    public int ProfileMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
}
