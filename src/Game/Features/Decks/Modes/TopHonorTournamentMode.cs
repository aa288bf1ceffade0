using Game.Data;
using Game.Shell;
using Game.Ui.Rows.Heroes;
using QvApiModels.League.TopHonor;
using SetupMode = Game.Data.TopHonorDataManager.TournamentDeckSetupMode;

namespace Game.Features.Decks.Modes;

/// <summary>The tournament of the highest: an attack on one of the opponent's troops, or an own one that defends. Each hero is in one troop only.</summary>
public sealed class TopHonorTournamentMode : GameModeProcessor
{
    public override TimeSpan EndTime => TopHonor.GetTopHonorStateEndTime(TopHonor.SelectResponse?.TopHonor?.EndAt ?? 0);

    private static TopHonorDataManager TopHonor => Data.TopHonor;

    /// <summary>Which of the troops is attacked, or set up.</summary>
    private static int DeckSlotIndex => TopHonor.TournamentDeckIndex;

    public override bool IsReadyForBattle(out Action? fail)
    {
        if (!IsComplete(out fail)) return false;
        if (CurrentDeck.HeroMetaIds.Exists(static id => TopHonor.IsTournamentAlreadyUsedHero(DeckSlotIndex, id)))
        {
            fail = TellOfMissingHeroes;
            return false;
        }

        if (TopHonor.TournamentDeckSettingMode != SetupMode.Attack) return true;
        if (TopHonor.SelectResponse?.TopHonor is not { } state || state.TournamentCount < state.TournamentMaxCount) return true;
        fail = static () => GameService.Instance.ToastManager.ShowSystemMsgStringId("Top_Honor_Tournament_No_Attack");
        return false;
    }

    public override void StartBattle(Action? fail)
    {
        var (opponent, slot) = (TopHonor.TournamentCurrentOpponentUserId, DeckSlotIndex);
        int level = (int)TopHonorDataManager.GetCurrentTournamentLevel(TopHonor.TournamentState?.State ?? default);
        var deck = new Deck { Name = CurrentDeck.Name, HeroIds = CurrentDeck.HeroIds };
        TopHonor.TournamentPrepareRequest = new TournamentPrepareRequest { TournamentLevel = level, DefenceUserId = opponent, Deck = deck, DefenceSlot = slot };
        Prepare(
            () => Network.TopHonorTournament.TournamentPrepareAsync(deck, level, opponent, slot, _ =>
            {
                (TopHonor.MyIngamePower, TopHonor.OpponentIngamePower) = (GetCurrentDeckHeroPower(), OpponentHeroDeck?.Power ?? 0);
                GoIngame();
            }),
            log => Network.TopHonorTournament.ClientTopHonorTournamentPrepareAsync(log, opponent));
    }

    /// <summary>There are no troops that fought before, but those that defend.</summary>
    public override void SetCurrentDeck(int deckIndex)
    {
        if (TopHonor.TournamentDeckSettingMode != SetupMode.Defense || TopHonor.TournamentDefenseDeck?.Decks?.Find(deck => deck.Slot == deckIndex) is not { } stored) return;
        CurrentDeck = new DeckAdapter();
        for (int i = 0; i < Math.Min(DeckAdapter.Size, stored.CostumedHeroes?.Count ?? 0); i++) SetCurrentDeckSlot(i, stored.CostumedHeroes![i].Id);
    }

    public override void PerformOpponentHeroDeck()
    {
        if (TopHonor.TournamentDeckSettingMode != SetupMode.Attack || TopHonor.TournamentCurrentOpponent is not { } opponent) return;
        var heroes = opponent.DefenseDecks?.Find(static deck => deck.Slot == DeckSlotIndex)?.CostumedHeroes;
        OpponentHeroDeck = new OpponentHeroDeck(
            opponent.Name, opponent.ThumbnailMetaId, opponent.FrameId, TopHonor.GetOpponentPower(opponent.UserId, heroes),
            GetOpponentHeroes(heroes, TopHonor.GetFateBuffAsync(opponent.UserId)));
    }

    public override void UpdateDefenderDeck(Action done)
    {
        var heroes = CurrentDeck.HeroIds;
        Network.TopHonorTournament.PutDefenceDeckAsync(DeckSlotIndex, new Deck { Name = CurrentDeck.Name, HeroIds = heroes }, answer =>
        {
            TopHonor.PutDefenceDeckResponse(answer, heroes);
            TopHonor.OnChangeTopHonorTournamentDefense?.Invoke();
            done();
        });
    }

    public override void PerformDeckHeroListItemData(DeckHeroItem.ItemData data) => data.IsLock = TopHonor.IsTournamentAlreadyUsedHero(DeckSlotIndex, data.UnitMetaId);

    public override void OnBack() => TopHonor.OnBackDeckSetup?.Invoke();
}
