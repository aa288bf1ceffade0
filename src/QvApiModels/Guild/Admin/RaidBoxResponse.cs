namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RaidBoxResponse
{
    public long StartDate { get; set; }
    public long ResultDate { get; set; }
    public long EndDate { get; set; }
    public long Cycle { get; set; }
    public int RaidBossId { get; set; }
}
