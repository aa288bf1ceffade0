using QvApiModels.League.TopHonor;

namespace QvApiModels.Endpoints;

public static partial class LeagueApi
{
    public static readonly Endpoint<TournamentPrepareRequest, bool> TournamentPrepare =
        new("POST", "/league/top-honor/tournament/battle/prepare");

    public static readonly Endpoint<TournamentUpdateRequest, bool> TournamentUpdate =
        new("POST", "/league/top-honor/tournament/battle/update");

    public static readonly Endpoint<TournamentResultRequest, TournamentResultResponse> TournamentResult =
        new("POST", "/league/top-honor/tournament/battle/result");

    public static readonly Endpoint<Nothing, TournamentStateResponse> GetMatch =
        new("GET", "/league/top-honor/tournament/match");

    public static readonly Endpoint<Nothing, TournamentUserResponse> GetMatchInfo =
        new("GET", "/league/top-honor/tournament/match/user/{0}");

    public static readonly Endpoint<Nothing, TournamentHistoryResponse> GetMatchHistory =
        new("GET", "/league/top-honor/tournament/match/history");

    public static readonly Endpoint<Nothing, TournamentHistoryInfoResponse> GetMatchHistoryInfo =
        new("GET", "/league/top-honor/tournament/match/history/info/{0}");

    public static readonly Endpoint<Nothing, BettingUpdateResponse> PutBetting =
        new("PUT", "/league/top-honor/tournament/match/betting/{0}");

    public static readonly Endpoint<Nothing, BettingUpdateResponse> DeleteBetting =
        new("DELETE", "/league/top-honor/tournament/match/betting/{0}");

    public static readonly Endpoint<Nothing, GetAttackDeckResponse> GetAttackDeck =
        new("GET", "/league/top-honor/tournament/deck/attack");

    public static readonly Endpoint<Nothing, GetDefenceDeckResponse> GetDefenceDeck =
        new("GET", "/league/top-honor/tournament/deck/defence");

    public static readonly Endpoint<PutDefenceDeckRequest, PutDefenceDeckResponse> PutDefenceDeck =
        new("PUT", "/league/top-honor/tournament/deck/defence");

    public static readonly Endpoint<Nothing, DeleteDefenceDeckResponse> DeleteDefenceDeck =
        new("DELETE", "/league/top-honor/tournament/deck/defence/{0}");
}
