using Game.Data;
using Game.Features.Leagues;
using Game.Ui;
using QvApiModels.League;

namespace Game.Features.Decks.Modes;

/// <summary>An opponent of the league, whom the server has matched or can match anew.</summary>
public sealed class LeagueMode : GameModeProcessor
{
    public override TimeSpan EndTime => League.LobbyResponse?.Season is not { } season
        ? TimeSpan.Zero
        : season.IsLastLeagueInSeason ? League.GetRestTimeOfStartRest() : League.GetRestTimeOfNextLeague();

    private static LeagueDataManager League => Data.League;

    public override bool IsReadyForBattle(out Action? fail) =>
        IsComplete(out fail) && League.LobbyResponse is { RemainChallengeCount: >= 1, Season: not { IsSeasonRestPeriod: true } };

    /// <summary>The league begins with an opponent: see <see cref="StartBattle(int, long, bool)"/>.</summary>
    public override void StartBattle(Action? fail) { }

    public void StartBattle(int currentDeckIndex, long opponentId, bool useCurrency)
    {
        var heroes = CurrentDeck.HeroMetaIds;
        var deck = new Deck { Name = CurrentDeck.Name, HeroIds = CurrentDeck.HeroIds };
        League.CurrentDeckIndex = currentDeckIndex;
        League.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes };
        Prepare(
            () => Network.League.LeaguePrepareAsync(opponentId, deck, heroes, useCurrency, answer => _ = OnResPrepareLeague(answer)),
            log => Network.League.ClientLeaguePrepareAsync(log, opponentId));
    }

    public override void SetCurrentDeck(int deckIndex)
    {
        League.CurrentDeckIndex = deckIndex;
        base.SetCurrentDeck(deckIndex);
    }

    public override void PerformOpponentHeroDeck()
    {
        if (League.CurrentOpponent is not { } opponent) return;
        OpponentHeroDeck = new OpponentHeroDeck(
            opponent.NickName ?? "", opponent.ThumbnailMetaId, opponent.FrameMetaId, League.GetPower(opponent.UniqueId, opponent.Deck),
            GetOpponentHeroes(opponent.Deck?.CostumedHeroes, League.GetFateBuffAsync(opponent.UniqueId)));
    }

    public override void OnBack() => League.CurrentDeckIndex = League.LastDeckIndex;

    /// <summary>Asks whom the server has matched.</summary>
    public void OnReqGetMatchedInfoAsync(Action done)
    {
        OpponentHeroDeck = null;
        Network.League.GetMatchedInfoAsync(answer => _ = OnReqOpponentFateBuffAsync(answer.Opponents, done));
    }

    /// <param name="done">Whether there is somebody.</param>
    public void OnReqLeagueMatchMakeAsync(Action<bool> done)
    {
        OpponentHeroDeck = null;
        Network.League.MatchMakeAsync(
            answer =>
            {
                if (answer == null)
                {
                    done(false);
                    return;
                }

                if (answer.Consumes is { Count: > 0 } paid) Data.Inventory.UpdateReward(InventoryUpdateType.Consume, paid);
                _ = OnReqOpponentFateBuffAsync(answer.Opponents, () => done(true));
            },
            () => done(false));
    }

    protected override void PerformUsedDecksResponse()
    {
        foreach (var used in League.UsedDecksResponse)
            if (used.Deck is { } deck) AddUsedDeck(deck.Name, deck.HeroIds, 0);
    }

    private async Task OnReqOpponentFateBuffAsync(List<Opponent>? opponents, Action done)
    {
        await League.OnReqFateBuffAsync(opponents);
        if (opponents is [var first, ..]) League.SetCurrentOpponent(first);
        PerformOpponentHeroDeck();
        done();
    }

    private static async Task OnResPrepareLeague(ChallengeResponse answer)
    {
        if (answer.Opponents?.Find(opponent => opponent.Id == answer.OpponentId) is { } opponent) League.SetCurrentOpponent(opponent);

        // The battle has begun at the server, so it must open here, too.
        await Network.Await(() => League.OnReqFateBuffAsync(answer.Opponents));
        ContentBase.OfScene<LeagueMatchingContent>().OnStartContent();
    }
}
