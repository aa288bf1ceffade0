using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>The five defences for the tournament. An empty one waits for heroes.</summary>
public sealed class TopHonorTournamentDecksSetupPopup : Popup
{
    [Bind] private Button _btnClose;
    [Bind] private UIFieldStatRate _statRateUI;
    [Bind] private ListView _loopScroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _statRateUI.UpdateView(StatRateType.TopHonorTournament);
        UpdateView();
    }

    public void UpdateView()
    {
        var betting = (TopHonorBettingContent)Content!;
        _loopScroll.Init<TopHonorTournamentDeckSetupListItem>(betting.DeckSetupItemDatas.Count, (row, i) =>
        {
            row.UpdateView(betting.DeckSetupItemDatas[i]);
            row.SetupEvent = slot => _ = ArenaContent.Go(() => betting.DeckSetup(slot));
            row.EmptyEvent = slot => _ = ArenaContent.Go(() => betting.EmptyDeck(slot));
        });
        _loopScroll.Refill();
    }

    protected override void OnStarted() => _btnClose.Clicked += Close;
}
