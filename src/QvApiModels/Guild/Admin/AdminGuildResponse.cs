namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class AdminGuildResponse
{
    public Guild? Guild { get; set; }
    public List<ListGuildUserMember>? Members { get; set; }
}
