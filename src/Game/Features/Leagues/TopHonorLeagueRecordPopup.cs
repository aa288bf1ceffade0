/*
 * Lists the records its content has already fetched, with a notice when there are none, and a
 * button that asks for the own defence.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>The last battles for honour, one's own and those against one's defence.</summary>
public sealed class TopHonorLeagueRecordPopup : Popup<TopHonorLeagueRecordContent>
{
    [Bind] private Button _btnMyDeck;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _empty;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        // The rows read from this one list, so the count and the indexes agree.
        var records = _content.ItemDatas;
        _loopScroll.Init<TopHonorLeagueRecordListItem>(records.Count, (row, i) => row.UpdateView(records[i]));
        _loopScroll.Refill();
        _empty.UpdateView("Top_Honor_No_Battles");
        _empty.SetActive(records.Count == 0);
    }

    protected override void OnStarted() => _btnMyDeck.Clicked += TopHonorLeagueRecordContent.OnMyDeck;
}
