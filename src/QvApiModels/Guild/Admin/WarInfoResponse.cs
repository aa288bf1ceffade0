namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class WarInfoResponse
{
    public long Season { get; set; }
    public long MatchAt { get; set; }
    public long WaitAt { get; set; }
    public long BattleAt { get; set; }
    public long ResultAt { get; set; }
    public long ResultEndAt { get; set; }
}
