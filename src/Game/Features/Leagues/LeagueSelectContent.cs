using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.League.TopHonor;
using QvEngine.Platform;

namespace Game.Features.Leagues;

/// <summary>The arena: the league, the battles of honour, and who won the last ones. All that belongs to it is entered from here.</summary>
public sealed partial class LeagueSelectContent : ArenaContent
{
    private LeagueSelectPage? _page;

    /// <summary>The player's league. Null until the first answer.</summary>
    public League? LeagueData { get; private set; }

    public TopHonor? TopHonorData { get; private set; }

    public SelectTopHonorHistoryHall? HistoryHallData { get; private set; }

    public override Task OnStartContentAsync() => PageManager.OpenPageAsync(PageId.LeagueSelect, page =>
    {
        _page = (LeagueSelectPage)page;
        _page.OnInitialize(this);
    });

    /// <summary>Asks how everything stands, and opens the page. False when there was no answer.</summary>
    public async Task<bool> OnReqSelect()
    {
        if (await NetworkHandler.TopHonor.GetLeagueSelectInfoAsync() is not { } response || IsGone) return false;
        SetSelect(response);
        await OnStartContentAsync();
        await DataManager.League.SeasonRewardResult(response.League);
        return !IsGone;
    }

    public void SetSelect(SelectResponse response)
    {
        DataManager.TopHonor.SetSelectResponse(response);
        SetLeagueLobbyData(response.League);
        SetTopHonorData(response.TopHonor);
        HistoryHallData = response.TopHonorHistoryHall;
    }

    /// <summary>To the league, also after a battle.</summary>
    public async Task OnStartLeagueLobbyAsync()
    {
        using var picture = PictureHold.Begin();
        if (await OnReqSelect()) await OnClickLeagueLobby();
    }

    /// <summary>To the battles of honour, also after one.</summary>
    public async Task OnStartTopHonorAsync()
    {
        using var picture = PictureHold.Begin();
        if (await OnReqSelect()) await OnClickTopHonor();
    }

    /// <summary>The league went on while the player looked.</summary>
    public async Task OnReqSelectLeagueLobby()
    {
        var lobby = await NetworkHandler.League.GetLobbyAsync();
        if (IsGone) return;
        if (lobby == null)
        {
            if (_page != null && _page.IsOpened && PageManager.CurrentPage == _page) _page.Close();
            return;
        }

        DataManager.TopHonor.SetSelectLeague(lobby);
        SetLeagueLobbyData(lobby);
        if (_page != null) _page.SetLeagueLobby();
        await DataManager.League.SeasonRewardResult(lobby);
    }

    /// <summary>The same for the battles of honour. Without an answer everything stays as it was.</summary>
    public async Task OnReqSelectTopHonor()
    {
        var response = await NetworkHandler.TopHonor.GetLeagueSelectTopHonorAsync();
        if (IsGone) return;
        if (response != null)
        {
            DataManager.TopHonor.SetSelectTopHonor(response);
            SetTopHonorData(response.TopHonor);
            HistoryHallData = response.TopHonorHistoryHall;
        }

        if (_page != null) _page.SetHonours();
    }

    public static Task OnClickLeagueLobby() => OfScene<LeagueLobbyContent>().OnReqLeagueLobbyAsync();

    /// <summary>To what is open just now. Once its time is over, the page asks what comes next.</summary>
    public Task OnClickTopHonor()
    {
        if (TopHonorData is not { } honour || !UIUtils.IsValidRestTime(honour.EndAt)) return Task.CompletedTask;
        return honour.TopHonorState switch
        {
            TopHonorState.Prepare => OfScene<TopHonorParticipateContent>().OnReqParticipate(honour.EndAt, Refresh),
            TopHonorState.League => OfScene<TopHonorLeagueContent>().OnReqLeague(honour.IsParticipate, honour.EndAt),
            TopHonorState.Betting => OfScene<TopHonorBettingContent>().OnReqBatting(Refresh),
            >= TopHonorState.Tournament16 and <= TopHonorState.TournamentFinal => OfScene<TopHonorTournamentContent>().OnStartContentAsync(),
            _ => Task.CompletedTask,
        };
    }

    public static Task OnClickTopHonorHistoryHall() => OfScene<TopHonorHistoryContent>().RequestHistoryList();

    public static Task OnClickTopHonorReward() => OfScene<TopHonorRewardContent>().OnReqRewardInfoAsync();

    private void Refresh() => _ = OnReqSelectTopHonor();
}
