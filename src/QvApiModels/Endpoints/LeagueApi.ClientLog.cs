using QvApiModels.League.ClientLog;

namespace QvApiModels.Endpoints;

public static partial class LeagueApi
{
    public static readonly Endpoint<ClientLeaguePrepareRequest, bool> ClientLeaguePrepare =
        new("POST", "/league/client/log/league/prepare");

    public static readonly Endpoint<ClientLeagueUpdateRequest, bool> ClientLeagueUpdate =
        new("POST", "/league/client/log/league/update");

    public static readonly Endpoint<ClientLeagueResultRequest, bool> ClientLeagueResult =
        new("POST", "/league/client/log/league/result");

    public static readonly Endpoint<ClientTopHonorPrepareRequest, bool> ClientTopHonorLeaguePrepare =
        new("POST", "/league/client/log/tophonor/league/prepare");

    public static readonly Endpoint<ClientTopHonorUpdateRequest, bool> ClientTopHonorLeagueUpdate =
        new("POST", "/league/client/log/tophonor/league/update");

    public static readonly Endpoint<ClientTopHonorResultRequest, bool> ClientTopHonorLeagueResult =
        new("POST", "/league/client/log/tophonor/league/result");

    public static readonly Endpoint<ClientTopHonorPrepareRequest, bool> ClientTopHonorTournamentPrepare =
        new("POST", "/league/client/log/tophonor/tournament/prepare");

    public static readonly Endpoint<ClientTopHonorUpdateRequest, bool> ClientTopHonorTournamentUpdate =
        new("POST", "/league/client/log/tophonor/tournament/update");

    public static readonly Endpoint<ClientTopHonorResultRequest, bool> ClientTopHonorTournamentResult =
        new("POST", "/league/client/log/tophonor/tournament/result");
}
