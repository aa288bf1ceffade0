namespace QvApiModels.Guild;

/// <summary>A guild's applicants and members, and who is online.</summary>
public sealed class GuildUsers
{
    public long GuildId { get; set; }
    public List<ListGuildUserJoining>? Joinings { get; set; }
    public List<ListGuildUserMember>? Members { get; set; }
    public List<ListGuildUserCheck>? Checks { get; set; }
}
