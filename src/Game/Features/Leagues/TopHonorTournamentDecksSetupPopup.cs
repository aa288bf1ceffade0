/*
 * Lists the content's defences and passes a press on a row's button back to it, as DeckSetup or
 * EmptyDeck with that row's slot. UpdateView builds the list anew from DeckSetupItemDatas, so it
 * has to run again after the defences have changed.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>The five defences for the tournament. An empty one waits for heroes.</summary>
public sealed class TopHonorTournamentDecksSetupPopup : Popup<TopHonorBettingContent>
{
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
        _loopScroll.Init<TopHonorTournamentDeckSetupListItem>(_content.DeckSetupItemDatas.Count, (row, i) =>
        {
            row.UpdateView(_content.DeckSetupItemDatas[i]);
            // The slot comes from the row's data, not from its place i in the list.
            row.SetupEvent = slot => _ = ArenaContent.Go(() => _content.DeckSetup(slot));
            row.EmptyEvent = slot => _ = ArenaContent.Go(() => _content.EmptyDeck(slot));
        });
        _loopScroll.Refill();
    }
}
