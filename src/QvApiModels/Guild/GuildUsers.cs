namespace QvApiModels.Guild;

/// <summary>
/// The answer to POST /guild/join/accept, POST /guild/join/reject, GET /guild/user/list, POST /guild/user/{0}/kick and POST
/// /guild/user/{0}/grade.
/// </summary>
public sealed class GuildUsers
{
    public long GuildId { get; set; }
    public List<ListGuildUserJoining>? Joinings { get; set; }
    public List<ListGuildUserMember>? Members { get; set; }
    public List<ListGuildUserCheck>? Checks { get; set; }
}
