/*
 * Shows the finished rows handed to SetData, in the order they come, and a notice instead when
 * there are none. Sorting and pairing with attacks must be done before the call.
 */
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>How somebody's defences have held, one's own or another player's.</summary>
public sealed class TopHonorTournamentDefenceRecordsPopup : Popup
{
    [Bind] private ListView _scroll;
    [Bind] private UIEmptyListView _empty;

    public void SetData(List<TopHonorTournamentDefenceRecordListItem.ItemData> datas)
    {
        _scroll.Init<TopHonorTournamentDefenceRecordListItem>(datas.Count, (row, i) => row.UpdateView(datas[i]));
        _scroll.Refill();
        _empty.UpdateView("Top_Honor_No_Defence");
        _empty.SetActive(datas.Count == 0);
    }
}
