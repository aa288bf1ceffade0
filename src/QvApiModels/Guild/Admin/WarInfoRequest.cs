namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class WarInfoRequest
{
    public long MatchAt { get; set; }
    public long WaitAt { get; set; }
    public long BattleAt { get; set; }
    public long ResultAt { get; set; }
    public long ResultEndAt { get; set; }
}
