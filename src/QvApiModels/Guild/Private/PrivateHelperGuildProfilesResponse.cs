namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class PrivateHelperGuildProfilesResponse
{
    public HashSet<PrivateHelperGuildProfile>? UserGuildProfiles { get; set; }
}
