using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Pages;
using QvApiModels.League.TopHonor;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>How a season ended.</summary>
public sealed class TopHonorHistoryPage : ArenaPage<TopHonorHistoryContent>
{
    [Bind] private Button _btnClose;
    [Bind] private Text _txtTitle;
    [Bind] private TopHonorTournamentBracketChartBg _chart;

    public override PageId GetId() => PageId.TopHonorHistory;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
        if (_content == null || DataManager.TopHonor.HistoryInfoResponse is not { } season) return;
        _txtTitle.Value = LocalText.GetStringFormat("Top_Honor_History_Season", _content.Season);
        _chart.UpdateView(season.Participants, season.TournamentMatchRecords);
        _chart.ScrollTo(TournamentLevel.Tournament16, 0);
    }

    protected override void OnStarted() => _btnClose.Clicked += () => OnClick_Escape();
}
