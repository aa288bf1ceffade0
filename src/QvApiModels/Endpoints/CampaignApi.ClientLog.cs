using QvApiModels.Campaign.ClientLog;

namespace QvApiModels.Endpoints;

public static partial class CampaignApi
{
    public static readonly Endpoint<ClientCampaignPrepareRequest, bool> ClientCampaignPrepare =
        new("POST", "/campaign/client/log/campaign/prepare");

    public static readonly Endpoint<ClientCampaignUpdateRequest, bool> ClientCampaignWave =
        new("POST", "/campaign/client/log/campaign/wave");

    public static readonly Endpoint<ClientCampaignResultRequest, bool> ClientCampaignResult =
        new("POST", "/campaign/client/log/campaign/result");

    public static readonly Endpoint<ClientSkyIslandPrepareRequest, bool> ClientSkyIslandPrepare =
        new("POST", "/campaign/client/log/skyisland/prepare");

    public static readonly Endpoint<ClientSkyIslandUpdateRequest, bool> ClientSkyIslandWave =
        new("POST", "/campaign/client/log/skyisland/wave");

    public static readonly Endpoint<ClientSkyIslandResultRequest, bool> ClientSkyIslandResult =
        new("POST", "/campaign/client/log/skyisland/result");

    public static readonly Endpoint<ClientChallengeTowerPrepareRequest, bool> ClientChallengeTowerPrepare =
        new("POST", "/campaign/client/log/challengetower/prepare");

    public static readonly Endpoint<ClientChallengeTowerUpdateRequest, bool> ClientChallengeTowerWave =
        new("POST", "/campaign/client/log/challengetower/wave");

    public static readonly Endpoint<ClientChallengeTowerResultRequest, bool> ClientChallengeTowerResult =
        new("POST", "/campaign/client/log/challengetower/result");
}
