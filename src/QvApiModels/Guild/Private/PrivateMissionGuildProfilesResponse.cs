namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class PrivateMissionGuildProfilesResponse
{
    public HashSet<PrivateMissionGuildProfile>? UserGuildProfiles { get; set; }
}
