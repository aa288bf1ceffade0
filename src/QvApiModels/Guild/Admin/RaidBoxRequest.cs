namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class RaidBoxRequest
{
    public int MetaVersion { get; set; }
    public long StartDate { get; set; }
    public long ResultDate { get; set; }
    public long EndDate { get; set; }
    public int RaidBossId { get; set; }
}
