using QvApiModels.Endpoints;

namespace LocalServer.Campaign;

/// <summary>
/// The statistics that battles of the campaign, the islands and the tower report when the configuration asks for them.
/// They are acknowledged and not kept: this server has nobody to study them.
/// </summary>
internal sealed class StageTelemetryFeature : IFeature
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

        void Acknowledge<TReport>(Endpoint<TReport, bool> endpoint) => routes.Map(endpoint, static (_, _) => true);
    }
}
