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
        routes.Acknowledge(CampaignApi.ClientCampaignPrepare);
        routes.Acknowledge(CampaignApi.ClientCampaignWave);
        routes.Acknowledge(CampaignApi.ClientCampaignResult);
        routes.Acknowledge(CampaignApi.ClientSkyIslandPrepare);
        routes.Acknowledge(CampaignApi.ClientSkyIslandWave);
        routes.Acknowledge(CampaignApi.ClientSkyIslandResult);
        routes.Acknowledge(CampaignApi.ClientChallengeTowerPrepare);
        routes.Acknowledge(CampaignApi.ClientChallengeTowerWave);
        routes.Acknowledge(CampaignApi.ClientChallengeTowerResult);
    }
}
