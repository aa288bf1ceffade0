namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RaidResponse
{
    public Raid.Raid? Raid { get; set; }
    public List<int>? UsedMonsterIds { get; set; }
}
