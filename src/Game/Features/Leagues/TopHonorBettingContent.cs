using Game.Data;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>Before the tournament: those who take part prepare their defences, everybody else cheers for one of them.</summary>
public sealed class TopHonorBettingContent : ArenaContent
{
    private const int DefenceCount = 5;

    private TopHonorBettingPage? _view;
    private TopHonorTournamentDecksSetupPopup? _decksSetupPopup;
    private Action? _actionChange;

    public List<TopHonorTournamentDeckSetupListItem.ItemData> DeckSetupItemDatas { get; private set; } = [];

    public bool IsParticipate { get; private set; }

    public long EndAt { get; private set; }

    /// <summary>For whom the player cheers, by their place; below 1 for nobody.</summary>
    public static int Selected => Honour.BettingState?.VotePosition ?? 0;

    private static TopHonorDataManager Honour => DataManager.TopHonor;

    /// <param name="actChange">Hears of another cheer, and of a changed defence.</param>
    public async Task OnReqBatting(Action? actChange)
    {
        _actionChange = actChange;
        if (await NetworkHandler.TopHonorTournament.GetMatchAsync() is { State: TopHonorState.Betting } state && !IsGone)
            await Show(state, Honour.SelectResponse?.TopHonor?.EndAt ?? 0);
    }

    public async Task Show(TournamentStateResponse state, long endAt)
    {
        Honour.RecvBettingStateResponse(state);
        (EndAt, IsParticipate) = (endAt, state.Participants?.Exists(static player => player.UserId == DataManager.User.UserId) == true);
        DataManager.GameMode.SetGameMode(GameMode.TopHonorTournament);
        Honour.TournamentDeckSettingMode = TopHonorDataManager.TournamentDeckSetupMode.Defense;
        await PageManager.OpenPageAsync(PageId.TopHonorBetting, page =>
        {
            _view = (TopHonorBettingPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Cheers for somebody else than before, or for nobody. The same choice again changes nothing.</summary>
    /// <param name="target">0 for nobody.</param>
    /// <param name="before">For whom the player has cheered so far; 0 for nobody.</param>
    public async Task OnVoteFinished(long target, long before)
    {
        if (target != before)
        {
            bool isFree = before == 0 || await NetworkHandler.TopHonorTournament.DeleteBettingAsync(before, OnVoted) is not null;
            if (isFree && target != 0) await NetworkHandler.TopHonorTournament.PutBettingAsync(target, OnVoted);
            _actionChange?.Invoke();
        }

        if (_view != null) _view.UpdateView();
    }

    /// <inheritdoc cref="TopHonorTournamentContent.OnWatchOtherRecord"/>
    public static Task OnWatchOtherRecord(long userId) => OfScene<TopHonorTournamentContent>().OnWatchOtherRecord(userId);

    public async Task OnDeckSetup()
    {
        if (!IsParticipate || await NetworkHandler.TopHonorTournament.GetDefenceDeckAsync() is not { } answer || IsGone) return;
        Honour.TournamentDefenseDeck = answer;
        OpenDecks();
    }

    /// <summary>All five, also those that are empty.</summary>
    public void OpenDecks()
    {
        SetDeckSetupDatas();
        PopupManager.OpenPopup(PopupId.TophonorTournamentDecksSetup, popup =>
        {
            _decksSetupPopup = (TopHonorTournamentDecksSetupPopup)popup;
            _decksSetupPopup.OnInitialize(this);
        });
    }

    public async Task DeckSetup(int deckIndex)
    {
        Honour.TournamentDeckIndex = deckIndex;
        Honour.OnBackDeckSetup = OpenDecks;
        Honour.OnChangeTopHonorTournamentDefense = () =>
        {
            Honour.OnChangeTopHonorTournamentDefense = null;
            _actionChange?.Invoke();
        };
        PopupManager.CloseAll();
        var troop = await OpenDeckSetup();
        troop.SetSelectedDeck(deckIndex);
    }

    public async Task EmptyDeck(int deckSlot)
    {
        await NetworkHandler.TopHonorTournament.DeleteDefenceDeckAsync(deckSlot, answer =>
        {
            if (Honour.TournamentDefenseDeck?.Decks?.RemoveAll(deck => deck.Slot == answer.Slot) is not > 0 || IsGone) return;
            SetDeckSetupDatas();
            if (_decksSetupPopup != null && _decksSetupPopup.IsOpened) _decksSetupPopup.UpdateView();
            _actionChange?.Invoke();
        });
    }

    public override void OnEndContent()
    {
        PopupManager.CloseAll();
        Honour.OnBackDeckSetup = null;
        DataManager.GameMode.ResetCampaignMode();
    }

    private void OnVoted(BettingUpdateResponse answer)
    {
        Honour.RecvBettingUpdateResponse(answer);
        if (!IsGone && _view != null && _view.IsOpened) _view.UpdateView();
    }

    private void SetDeckSetupDatas() => DeckSetupItemDatas =
        [.. Enumerable.Range(1, DefenceCount).Select(static slot => new TopHonorTournamentDeckSetupListItem.ItemData(
            Honour.TournamentDefenseDeck?.Decks?.Find(deck => deck.Slot == slot), slot))];
}
