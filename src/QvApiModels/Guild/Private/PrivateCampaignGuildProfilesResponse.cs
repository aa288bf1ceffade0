namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class PrivateCampaignGuildProfilesResponse
{
    public List<PrivateCampaignGuildProfile>? UserGuildProfiles { get; set; }
}
