using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Features.Rankings;

/// <summary>Each ranking on a small stage of its own, with whoever leads it.</summary>
public sealed class RankingPage : Page<RankingContent>
{
    [Bind] private ListView _loopScroll;

    public override PageId GetId() => PageId.Ranking;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<RankingCategoryListItem>(_content.Boards.Count, (row, index) => row.UpdateView(_content.Boards[index]));
        _loopScroll.Refill();
        SendVeskEvent(TS_EventProcessType.begin);
    }

    /// <summary>Also after rewards were fetched, which the rows mark.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _loopScroll.Refresh();
    }

    public override void Close()
    {
        SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    internal static void SendVeskEvent(TS_EventProcessType process, params string[] args) =>
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, TS2_EventType.ts2_leaderboard, process, args);

    [Bind] private void OnClick_Back() => OnClick_Escape();
}
