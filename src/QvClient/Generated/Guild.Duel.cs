/*
 * Reads the duel users and reads or replaces the attacker and defender decks, which have separate
 * endpoints.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Duel;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    public Task<GuildDuelResponse> GetDuelUsers() => client.CallAsync(GuildApi.GetDuelUsers);

    public Task<DuelDecksResponse> DuelAttackerDecksAsync() => client.CallAsync(GuildApi.DuelAttackerDecks);

    /// <summary>
    /// Sends the deck alone, whereas the defender's update also takes a hero list.
    /// </summary>
    public Task<DuelUpdateDecksResponse> DuelUpdateAttackerDeckAsync(Deck? deck) =>
        client.SendAsync(GuildApi.DuelUpdateAttackerDeck, new() { Deck = deck });

    public Task<DuelDecksResponse> DuelDefenderDecksAsync() => client.CallAsync(GuildApi.DuelDefenderDecks);

    /// <summary>
    /// Deck and hero list are not checked against each other here.
    /// </summary>
    public Task<DuelUpdateDecksResponse> DuelUpdateDefenderDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(GuildApi.DuelUpdateDefenderDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });
}
