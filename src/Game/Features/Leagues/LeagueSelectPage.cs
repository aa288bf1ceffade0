using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>All that has to do with ranks and honours.</summary>
public sealed class LeagueSelectPage : ArenaPage<LeagueSelectContent>
{
    [Bind] private Button _btnBack;
    [Bind] private LeagueWarPanel _league;
    [Bind] private Button _btnLeague;
    [Bind] private TopHonorPanel _topHonor;
    [Bind] private Button _btnTopHonor;
    [Bind] private HistoryHallPanel _hall;
    [Bind] private Button _btnHall;
    [Bind] private Button _btnReward;
    [Bind] private Countdown _midnight;

    public override PageId GetId() => PageId.LeagueSelect;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar");
        SetLeagueLobby();
        SetHonours();
    }

    public override void Close()
    {
        _league.Time.Stop();
        _topHonor.Time.Stop();
        _midnight.Stop();
        base.Close();
    }

    public void SetLeagueLobby()
    {
        _league.Time.Stop();
        if (_content == null || _content.LeagueData is not { } league) return;
        _league.UpdateView(league);
        if (!IsOpened) return;
        Count(_league.Time, league.EndAt, AskForLeague, league.StrTimeTitle);
        CountDay(_midnight, league.EndAt, AskForLeague);
    }

    /// <summary>The battles of honour, and who won the last ones.</summary>
    public void SetHonours()
    {
        if (_content == null) return;
        _hall.GameObject.SetActive(_content.HistoryHallData != null);
        if (_content.HistoryHallData is { } hall) _hall.UpdateView(hall);
        _topHonor.Time.Stop();
        if (_content.TopHonorData is not { TopHonorState: > TopHonorState.Invalid } honour) return;
        _topHonor.UpdateView(honour);
        if (!IsOpened) return;
        if (!DataManager.TopHonor.IsTopHonorBattleState()) Count(_topHonor.Time, honour.EndAt, Ask, honour.StrTimeTitle);
        else
            CountBattles(
                _topHonor.Time, honour.EndAt, honour.StrTimeTitle,
                () => Count(_topHonor.Time, honour.EndAt, Ask, static _ => LocalText.GetString("Top_Honor_Battle_Time_Over")));
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnLeague.Clicked += static () => Go(LeagueSelectContent.OnClickLeagueLobby);
        _btnTopHonor.Clicked += () => Go(_content.OnClickTopHonor);
        _btnHall.Clicked += static () => Go(LeagueSelectContent.OnClickTopHonorHistoryHall);
        _btnReward.Clicked += static () => Go(LeagueSelectContent.OnClickTopHonorReward);
    }

    private void AskForLeague() => _ = _content.OnReqSelectLeagueLobby();

    private void Ask()
    {
        if (_content != null) _ = _content.OnReqSelectTopHonor();
    }
}
