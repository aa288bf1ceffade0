namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class PrivateChallengeTowerGuildProfilesResponse
{
    public List<PrivateChallengeTowerGuildProfile>? UserGuildProfiles { get; set; }
}
