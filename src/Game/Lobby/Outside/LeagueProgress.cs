using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Lobby.Outside;

/// <summary>Above the arena: the champion, the tries that are left, and how long one may apply for the battles of honour.</summary>
public sealed class LeagueProgress : ContentViewBase
{
    [Bind] private UIContentProgress _leagueWar;
    [Bind] private UIContentProgress _topHonor;

    /// <summary>Until the league goes on.</summary>
    [Bind] private Countdown _leagueEnd;

    /// <summary>Until the battles of honour go on, for all to see while one may apply.</summary>
    [Bind] private Countdown _applyTime;
    [Bind] private Countdown _topHonorEnd;

    [Bind] private GameObject _winner;
    [Bind] private UserThumbnail _winnerThumbnail;
    [Bind] private Text _txtWinnerSeason;
    [Bind] private Text _txtWinnerName;

    public void UpdateView(bool isOpen)
    {
        GameObject.SetActive(isOpen);
        if (!isOpen) return;
        ShowLeague();
        ShowTopHonor();
        // Somebody who has just come to the league has no data of it yet, and what should be over by now has gone on while nobody looked.
        if (!IsAhead(LeagueEnd) || HasNewTries) AskForLeague();
        if (!IsAhead(DataManager.TopHonor.TopHonorLobby?.EndAt ?? 0)) AskForTopHonor();
    }

    /// <summary>When the league goes on, in Unix milliseconds; 0 when nobody knows.</summary>
    private static long LeagueEnd => DataManager.League.LobbyResponse?.Season switch
    {
        null => 0,
        { IsSeasonRestPeriod: true } season => season.RestEndedAt,
        { IsLastLeagueInSeason: true } season => season.SeasonEndedAt,
        var season => season.NextLeagueStartedAt,
    };

    /// <summary>Whether tries have come out of the bag since the league was asked.</summary>
    private static bool HasNewTries => DataManager.League.LobbyResponse?.RemainChallengeCount != DataManager.Ap.GetApItem(ApDataManager.LeagueApId)?.ApCount;

    private static bool IsAhead(long end) => LeagueDataManager.GetTime(end) > TimeSpan.Zero;

    private void ShowLeague()
    {
        _leagueWar.SetActive(DataManager.League.LobbyResponse != null);
        if (DataManager.League.LobbyResponse != null) _leagueWar.SetView(GameMode.LeagueWar);
        // A time that should be over already is asked for with the next visit, not again and again.
        _leagueEnd.Begin(IsAhead(LeagueEnd) ? LeagueEnd : 0, AskForLeague);
    }

    private void ShowTopHonor()
    {
        var honour = DataManager.TopHonor;
        var lobby = honour.TopHonorLobby;
        bool hasWinner = !string.IsNullOrEmpty(lobby?.WinnerNickname);
        _winner.SetActive(hasWinner);
        if (hasWinner)
        {
            _winnerThumbnail.UpdateView(lobby!.WinnerThumbnailMetaId, lobby.WinnerFrameMetaId);
            _txtWinnerSeason.Value = LocalText.GetStringFormat("Top_Honor_History_Season", lobby.SeasonNumber);
            _txtWinnerName.Value = lobby.WinnerNickname!;
        }

        bool isLeague = lobby is { LeagueParticipate: true, TopHonorState: TopHonorState.League };
        bool isTournament = honour.IsTournamentStateLobby() && !honour.IsTournamentCountZero();
        _topHonor.SetActive(isLeague || isTournament);
        if (isLeague || isTournament) _topHonor.SetView(isLeague ? GameMode.TopHonorLeague : GameMode.TopHonorTournament);

        long end = lobby != null && IsAhead(lobby.EndAt) ? lobby.EndAt : 0;
        bool canApply = end > 0 && lobby!.TopHonorState == TopHonorState.Prepare;
        _applyTime.GameObject.SetActive(canApply);
        _applyTime.Begin(canApply ? end : 0, null, static left => $"{LocalText.GetString("Top_Honor_Lobby_Notice_Apply")} {Countdown.Hours(left)}");
        _topHonorEnd.Begin(end, AskForTopHonor);
    }

    private void AskForLeague() => Ask(done => DataManager.League.OnReqLeagueWarProgress(done), ShowLeague);

    private void AskForTopHonor() => Ask(done => DataManager.TopHonor.OnReqTopHonorProgress(done), ShowTopHonor);

    private void Ask(Action<Action<bool>> request, Action show) => GameService.Instance.NetworkHandler.InBackground(() => request(isOpen =>
    {
        if (isOpen && !IsGone) show();
    }));
}
