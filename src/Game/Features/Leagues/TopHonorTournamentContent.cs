using Game.Data;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>The tournament of the sixteen best: who has come how far, and for those who take part the attacks on their rival's defences.</summary>
public sealed class TopHonorTournamentContent : ArenaContent
{
    /// <summary>Of the opponent, by their slots.</summary>
    public List<TopHonorTournamentOpponentDeckListItem.ItemData> OpponentDeckDatas { get; private set; } = [];

    /// <summary>Null for those who only watch, and for those who go on without a fight.</summary>
    public TournamentParticipant? OpponentUserData { get; private set; }

    public int AttackCount { get; private set; }

    public int MaxAttackCount { get; private set; }

    /// <summary>When this round ends.</summary>
    public long EndAt { get; private set; }

    public bool CanAttack => OpponentUserData != null && AttackCount < MaxAttackCount;

    private static TopHonorDataManager Honour => DataManager.TopHonor;

    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.TopHonorTournament.GetMatchAsync() is not { } state || IsGone) return;

        // The round may have ended on the way here. The page before knows what comes next.
        if (state.State is < TopHonorState.Tournament16 or > TopHonorState.TournamentFinal) return;
        await Show(state, Honour.SelectResponse?.TopHonor?.EndAt ?? 0);
    }

    public async Task Show(TournamentStateResponse state, long endAt)
    {
        Honour.RecvTournamentStateResponse(state);
        EndAt = endAt;
        var own = state.TournamentBattleRecords?.Find(static record => record.UserId == DataManager.User.UserId);
        (AttackCount, MaxAttackCount) = (own?.AttackCount ?? 0, own?.MaxAttackCount ?? 0);
        OpponentUserData = Honour.IsTournamentParticipated ? state.Participants?.Find(static player => player.UserId == Honour.TournamentCurrentOpponentUserId) : null;
        DataManager.GameMode.SetGameMode(GameMode.TopHonorTournament);
        Honour.TournamentDeckSettingMode = TopHonorDataManager.TournamentDeckSetupMode.Attack;
        await PageManager.OpenPageAsync(PageId.TopHonorTournament, page => page.OnInitialize(this));
    }

    /// <summary>Looks at the opponent's defences, of which each can be attacked once.</summary>
    public async Task OnBattle()
    {
        if (OpponentUserData is { } rival && await GetMatchInfo(rival.UserId) is { } info && !IsGone) ShowOpponent(info);
    }

    public void ShowOpponent(TournamentUserResponse info)
    {
        long rival = OpponentUserData?.UserId ?? 0;
        OpponentDeckDatas = [.. (info.DefenceDecks ?? []).OrderBy(static deck => deck.Slot)
            .Select(deck => new TopHonorTournamentOpponentDeckListItem.ItemData(rival, deck, info.AttackDecks?.Find(attack => attack.Slot == deck.Slot)))];
        OpenOpponentDeck();
    }

    public void OpenOpponentDeck() => PopupManager.OpenPopup(PopupId.TophonorTournamentOpponentDecks, popup => popup.OnInitialize(this));

    public async Task OnSelectDeck(int deckIndex)
    {
        if (await NetworkHandler.TopHonorTournament.GetAttackDeckAsync() is not { } answer || IsGone) return;
        Honour.RecvGetAttackDeckAsync(answer);
        Honour.TournamentDeckIndex = deckIndex;
        Honour.OnBackDeckSetup = OpenOpponentDeck;
        PopupManager.CloseAll();
        await OpenDeckSetup();
    }

    public Task OnDefenceDeck() => OnWatchOtherRecord(DataManager.User.UserId);

    /// <summary>How somebody's defences have held.</summary>
    public async Task OnWatchOtherRecord(long userId)
    {
        if (await GetMatchInfo(userId) is not { } info || IsGone) return;
        var rows = TopHonorTournamentDefenceRecordListItem.ItemData.Of(userId, info);
        PopupManager.OpenPopup(PopupId.TophonorTournamentDefenceRecords, popup => ((TopHonorTournamentDefenceRecordsPopup)popup).SetData(rows));
    }

    public override void OnEndContent()
    {
        PopupManager.CloseAll();
        Honour.OnBackDeckSetup = null;
        Honour.ClearTournamentMatchInfo();
        DataManager.GameMode.ResetCampaignMode();
    }

    private static async Task<TournamentUserResponse?> GetMatchInfo(long userId)
    {
        var info = await NetworkHandler.TopHonorTournament.GetMatchInfoAsync(userId);
        Honour.RecvGetMatchInfoAsync(userId, info);
        return info;
    }
}
