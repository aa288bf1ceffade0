namespace QvApiModels.Advent.Admin;

/// <summary>Data of the advent service as an administration tool sees it.</summary>
public sealed class AdminAdventRank
{
    public long UserId { get; set; }
    public string? NickName { get; set; }
    public long RankingOrder { get; set; }
    public long Point { get; set; }
    public long SeasonPoint { get; set; }
}
