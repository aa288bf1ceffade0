namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdminAdventRankReponse
{
    public long Point { get; set; }
    public long SeasonPoint { get; set; }
    public long TotalDamage { get; set; }
    public long ClearAt { get; set; }
}
