namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class ModifyGuildRaidHistoryRequest
{
    public AdminGuildRaidHistory? History { get; set; }
}
