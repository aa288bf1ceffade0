using QvApiModels.Guild;
using QvApiModels.Guild.Raid;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<Nothing, DecksResponse> Decks =
        new("GET", "/guild/deck/decks");

    public static readonly Endpoint<DeckUpdateRequest, DeckResponse> UpdateDeck =
        new("POST", "/guild/deck/");

    public static readonly Endpoint<Nothing, UnAvailableHeroResetList> UnAvailableHeroResetList =
        new("GET", "/guild/deck/unavailable/hero-list");

    public static readonly Endpoint<RaidPrepareRequest, RaidPrepareResponse> PrepareRaidBattle =
        new("POST", "/guild/raid/battle/prepare");

    public static readonly Endpoint<RaidUpdateRequest, RaidUpdateResponse> UpdateRaidBattle =
        new("POST", "/guild/raid/battle/update");

    public static readonly Endpoint<RaidResultRequest, RaidResultResponse> ResultRaidBattle =
        new("POST", "/guild/raid/battle/result");

    public static readonly Endpoint<Nothing, RaidResponse> GetGuildRaid =
        new("GET", "/guild/raid/");

    public static readonly Endpoint<RaidStateRequest, RaidStateResponse> GetRaidState =
        new("POST", "/guild/raid/state");
}
