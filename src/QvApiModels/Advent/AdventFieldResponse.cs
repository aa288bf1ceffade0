namespace QvApiModels.Advent;

/// <summary>The answer to GET /advent/field/{0}.</summary>
public sealed class AdventFieldResponse
{
    public AdventField? Field { get; set; }
    public AdventBossRaid? BossRaid { get; set; }
}
