using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<Nothing, GuildDuelResponse> GetDuelUsers =
        new("GET", "/guild/duel/list");

    public static readonly Endpoint<Nothing, DuelDecksResponse> DuelAttackerDecks =
        new("GET", "/guild/duel/attacker-decks");

    public static readonly Endpoint<DuelDeckUpdateRequest, DuelUpdateDecksResponse> DuelUpdateAttackerDeck =
        new("POST", "/guild/duel/attacker-deck");

    public static readonly Endpoint<Nothing, DuelDecksResponse> DuelDefenderDecks =
        new("GET", "/guild/duel/defender-decks");

    public static readonly Endpoint<WarDefenderDeckUpdateRequest, DuelUpdateDecksResponse> DuelUpdateDefenderDeck =
        new("POST", "/guild/duel/defender-deck");
}
