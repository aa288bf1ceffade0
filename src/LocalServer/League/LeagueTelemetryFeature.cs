using QvApiModels.Endpoints;

namespace LocalServer.League;

/// <summary>The statistics that clients may send beside battles of the league and the top honor. No rule depends on them, so they are only acknowledged.</summary>
internal sealed class LeagueTelemetryFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Acknowledge(LeagueApi.ClientLeaguePrepare);
        routes.Acknowledge(LeagueApi.ClientLeagueUpdate);
        routes.Acknowledge(LeagueApi.ClientLeagueResult);
        routes.Acknowledge(LeagueApi.ClientTopHonorLeaguePrepare);
        routes.Acknowledge(LeagueApi.ClientTopHonorLeagueUpdate);
        routes.Acknowledge(LeagueApi.ClientTopHonorLeagueResult);
        routes.Acknowledge(LeagueApi.ClientTopHonorTournamentPrepare);
        routes.Acknowledge(LeagueApi.ClientTopHonorTournamentUpdate);
        routes.Acknowledge(LeagueApi.ClientTopHonorTournamentResult);
    }
}
