namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class AdminGuildRaidResponse
{
    public List<RaidHistoryResponse>? Historys { get; set; }
    public RaidRecordResponse? Record { get; set; }
}
