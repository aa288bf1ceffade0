using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>Who will win? One may cheer for one player, and change one's mind. Those who take part prepare.</summary>
public sealed class TopHonorBettingPage : ArenaPage<TopHonorBettingContent>
{
    [Bind] private Button _btnClose;
    [Bind] private TopHonorTournamentBracketChartBg _chart;
    [Bind] private Countdown _time;
    [Bind] private Button _btnVote;
    [Bind] private Button _btnVoteChange;
    [Bind] private Button _btnVoteFinished;
    [Bind] private Button _btnDeckSetup;

    private bool _isVoting;

    public override PageId GetId() => PageId.TopHonorBetting;

    private static TournamentStateResponse? State => DataManager.TopHonor.BettingState;

    private long Favourite => _chart.UserAt(TopHonorBettingContent.Selected);

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
        if (_content == null) return;
        CountToClose(_time, _content.EndAt, LocalText.GetStringFormat("Top_Honor_End_Time", LocalText.GetString("Top_Honor_Check_Tournament_List")));
        UpdateView();
        _chart.ScrollTo(TournamentLevel.Tournament16, _content.IsParticipate ? DataManager.User.UserId : Favourite != 0 ? Favourite : _chart.UserAt(1));
    }

    public override void Close()
    {
        _time.Stop();
        if (IsOpened && _content != null) _content.OnEndContent();
        base.Close();
    }

    /// <summary>Shows how many cheer for whom, and leaves the choice.</summary>
    public void UpdateView()
    {
        _chart.UpdateView(
            State?.Participants, State?.TournamentMatchRecords, TournamentLevel.Tournament16,
            static user => Go(() => TopHonorBettingContent.OnWatchOtherRecord(user)));
        _chart.UpdateBetting(State?.TotalVoted ?? 0);
        _chart.ShowChoice(TopHonorBettingContent.Selected);
        ShowKeys(false);
    }

    public override bool OnClick_Escape()
    {
        if (!_isVoting || IsWaitEscape) return base.OnClick_Escape();
        UpdateView();
        return true;
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => OnClick_Escape();
        _btnVote.Clicked += OnVote;
        _btnVoteChange.Clicked += OnVote;
        _btnVoteFinished.Clicked += () => Go(OnVoteFinished);
        _btnDeckSetup.Clicked += () => Go(_content.OnDeckSetup);
        _chart.Ticked += ShowWhatIsChosen;
    }

    /// <summary>With nobody ticked the key ends the choice, and takes an earlier cheer back, which it has to say.</summary>
    private void ShowWhatIsChosen()
    {
        bool isAnybody = _chart.SelectedPosition > 0;
        _btnVoteFinished.Text = LocalText.GetString(isAnybody ? "Top_Honor_Vote_Finished" : "Top_Honor_Vote_Nobody");
        _btnVoteFinished.NeedsTouch = !isAnybody;
    }

    private void ShowKeys(bool isVoting)
    {
        _isVoting = isVoting;
        bool canVote = _content != null && !_content.IsParticipate && !isVoting, hasVoted = TopHonorBettingContent.Selected > 0;
        _btnVote.GameObject.SetActive(canVote && !hasVoted);
        _btnVoteChange.GameObject.SetActive(canVote && hasVoted);
        _btnVoteFinished.GameObject.SetActive(isVoting);
        _btnDeckSetup.GameObject.SetActive(_content != null && _content.IsParticipate);
    }

    /// <summary>Whoever thinks anew sees the cheers of the others only.</summary>
    private void OnVote()
    {
        _chart.UpdateBetting(State?.TotalVoted ?? 0, Favourite);
        _chart.SetVoteMode(0);
        ShowKeys(true);
    }

    private Task OnVoteFinished() => _content.OnVoteFinished(_chart.UserAt(_chart.SelectedPosition), Favourite);
}
