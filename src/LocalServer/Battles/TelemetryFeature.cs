using QvApiModels.Endpoints;

namespace LocalServer.Battles;

/// <summary>
/// The statistics that battles and the mini-game report when the configuration asks for them. No rule depends on them and this server
/// has nobody to study them, so they are only acknowledged.
/// </summary>
internal sealed class TelemetryFeature : IFeature
{
    public void Map(Routes routes)
    {
        Acknowledge(CampaignApi.ClientCampaignPrepare);
        Acknowledge(CampaignApi.ClientCampaignWave);
        Acknowledge(CampaignApi.ClientCampaignResult);
        Acknowledge(CampaignApi.ClientSkyIslandPrepare);
        Acknowledge(CampaignApi.ClientSkyIslandWave);
        Acknowledge(CampaignApi.ClientSkyIslandResult);
        Acknowledge(CampaignApi.ClientChallengeTowerPrepare);
        Acknowledge(CampaignApi.ClientChallengeTowerWave);
        Acknowledge(CampaignApi.ClientChallengeTowerResult);
        Acknowledge(HelperApi.ClientAdventFieldPrepare);
        Acknowledge(HelperApi.ClientAdventFieldWave);
        Acknowledge(HelperApi.ClientAdventFieldResult);
        Acknowledge(HelperApi.ClientAdventRaidPrepare);
        Acknowledge(HelperApi.ClientAdventRaidUpdate);
        Acknowledge(HelperApi.ClientAdventRaidResult);
        Acknowledge(LeagueApi.ClientLeaguePrepare);
        Acknowledge(LeagueApi.ClientLeagueUpdate);
        Acknowledge(LeagueApi.ClientLeagueResult);
        Acknowledge(LeagueApi.ClientTopHonorLeaguePrepare);
        Acknowledge(LeagueApi.ClientTopHonorLeagueUpdate);
        Acknowledge(LeagueApi.ClientTopHonorLeagueResult);
        Acknowledge(LeagueApi.ClientTopHonorTournamentPrepare);
        Acknowledge(LeagueApi.ClientTopHonorTournamentUpdate);
        Acknowledge(LeagueApi.ClientTopHonorTournamentResult);
        Acknowledge(GuildApi.ClientGuildRaidPrepare);
        Acknowledge(GuildApi.ClientGuildRaidUpdate);
        Acknowledge(GuildApi.ClientGuildRaidResult);
        Acknowledge(GuildApi.ClientGuildWarPrepare);
        Acknowledge(GuildApi.ClientGuildWarUpdate);
        Acknowledge(GuildApi.ClientGuildWarResult);
        Acknowledge(MissionApi.ClientFindWayPrepare);
        Acknowledge(MissionApi.ClientFindWayUpdate);

        void Acknowledge<TReport>(Endpoint<TReport, bool> endpoint) => routes.Map(endpoint, static (_, _) => true);
    }
}
