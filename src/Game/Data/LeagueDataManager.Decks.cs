using Game.Shell;
using QvApiModels.League;

namespace Game.Data;

/// <content>The player's teams for the league.</content>
public sealed partial class LeagueDataManager
{
    private const int DeckSize = 5;

    public List<DeckUpdateRequest> UsedDecksResponse { get; private set; } = [];

    /// <summary>The team of the next battle.</summary>
    public DeckUpdateRequest? CurrentDeck { get; set; }

    public int CurrentDeckIndex { get; set; }

    public int LastDeckIndex { get; set; }

    /// <summary>A team by its place, and the current one for -1. Beyond the last place a new, empty one is added.</summary>
    public DeckUpdateRequest? GetDeck(int deckIndex)
    {
        if (deckIndex == -1) return CurrentDeck;
        if (deckIndex < UsedDecksResponse.Count) return UsedDecksResponse[deckIndex];
        var empty = new DeckUpdateRequest { Deck = new Deck { Name = "Empty", HeroIds = [.. new long[DeckSize]] }, HeroMetaIds = [.. new int[DeckSize]] };
        UsedDecksResponse.Add(empty);
        return empty;
    }

    public List<long>? GetHeroIds(int deckIndex) => GetDeck(deckIndex)?.Deck?.HeroIds;

    public string GetDeckName(int deckIndex) => GetDeck(deckIndex)?.Deck?.Name ?? "";

    public DeckUpdateRequest? GetLastDeckUpdateRequest() => GetDeck(CurrentDeckIndex);

    public Deck? GetLastDeck() => GetLastDeckUpdateRequest()?.Deck;

    public List<int>? GetLastUseDeckHeroMetaIds() => GetLastDeckUpdateRequest()?.HeroMetaIds;

    /// <summary>Whether a place of the team is free. Without a team the player is sent to the road first.</summary>
    public bool HasEmptyInDeck(int deckIndex)
    {
        if (GetHeroIds(deckIndex) is { } heroes) return heroes.Contains(0);
        GameService.Instance.PopupManager.OpenMessagePopup("캠페인을 한번 진행해주세요.", isDimmedCloseable: true);
        return false;
    }

    public void SetDeckResponse(List<Deck>? decks)
    {
        UsedDecksResponse = (decks ?? []).ConvertAll(ToRequest);
        if (decks is [var first, ..]) CurrentDeck = ToRequest(first);
    }

    /// <summary>The units of heroes. Free places and heroes that are gone are left out.</summary>
    public static List<int> PerformDeckHeroMetaIds(List<long>? heroIds) =>
        [.. (heroIds ?? []).Select(static id => Managers.Hero.GetHeroInventoryUnit(id)).Where(static hero => hero != null).Select(static hero => hero!.UnitMetaId)];

    private static DeckUpdateRequest ToRequest(Deck deck) => new() { Deck = deck, HeroMetaIds = PerformDeckHeroMetaIds(deck.HeroIds) };
}
