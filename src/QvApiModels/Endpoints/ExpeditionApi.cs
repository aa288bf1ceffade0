using QvApiModels.Expedition;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of expeditions.</summary>
public static class ExpeditionApi
{
    public static readonly Endpoint<Nothing, ExpeditionLobbyResponse> GetExpeditionLobby =
        new("GET", "/expedition/lobby");

    public static readonly Endpoint<Nothing, ExpeditionListResponse> List =
        new("GET", "/expedition/list");

    public static readonly Endpoint<ExpeditionResetRequest, ExpeditionResetResponse> Reset =
        new("POST", "/expedition/reset");

    public static readonly Endpoint<ExpeditionResetCompleteRequest, ExpeditionResetCompleteResponse> ResetComplete =
        new("POST", "/expedition/reset-complete");

    public static readonly Endpoint<ExpeditionStartRequest, ExpeditionStartResponse> Start =
        new("POST", "/expedition/start");

    public static readonly Endpoint<ExpeditionGiveUpRequest, ExpeditionGiveUpResponse> GiveUp =
        new("POST", "/expedition/give-up");

    public static readonly Endpoint<ExpeditionDoneRequest, ExpeditionDoneResponse> Done =
        new("POST", "/expedition/Done");
}
