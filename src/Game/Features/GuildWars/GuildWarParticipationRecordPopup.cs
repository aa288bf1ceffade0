/*
 * Lists the attacks in the order in which the caller hands them over, without sorting, and shows a
 * notice when there are none.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvApiModels.Guild.War;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>Every attack of this war, the latest first.</summary>
public sealed class GuildWarParticipationRecordPopup : Popup
{
    [Bind] private ListView _attacks;
    [Bind] private UIEmptyListView _empty;

    public void UpdateView(List<WarParticipationRecord> attacks)
    {
        // The row callback holds on to the caller's list, so the list must not shrink while rows
        // are drawn.
        _attacks.Init<GuildWarParticipationListItem>(attacks.Count, (row, i) => row.UpdateView(new GuildWarParticipationListItem.ItemData(attacks[i], i)));
        _attacks.Refill();
        _empty.SetActive(attacks.Count == 0);
        _empty.UpdateView("Guild_Nobody_Attacked");
    }
}
