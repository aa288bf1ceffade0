namespace QvApiModels.Advent;

/// <summary>One row of an advent's ranking.</summary>
public class AdventRankingList
{
    public long UserId { get; set; }
    public long RankingOrder { get; set; }
    public long Point { get; set; }
    public long SeasonPoint { get; set; }
    public long ClearTimeMs { get; set; }
    public int Level { get; set; }
    public string? NickName { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public bool HasGuild { get; set; }
    public string? GuildName { get; set; }
    public int GuildMarkId { get; set; }
}
