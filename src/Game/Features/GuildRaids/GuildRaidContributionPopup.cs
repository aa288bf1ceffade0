/*
 * Shows two lists about the raid: each attacker's share of the damage, and the attacks day by day.
 * OnInitialize fills both from the content and puts a notice in place of the days when both are
 * empty. The rows read from lists taken at that moment, so later raid data appear only after
 * another OnInitialize.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>Who has hurt the boss how much, and what was done on each day.</summary>
public sealed class GuildRaidContributionPopup : Popup<GuildRaidContent>
{
    [Bind] private ListView _loopScrollContribution;
    [Bind] private GameObject _goDays;
    [Bind] private ListView _loopScrollPlayer;
    [Bind] private UIEmptyListView _empty;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        ShowShares(_loopScrollContribution);
        // Newest day first, with quiet days before the first attack filled in: attacks on days 3
        // and 5 give the rows 5, 3, 2, 1.
        var days = _content.GetDays();
        _loopScrollPlayer.Init<GuildRaidParticipateListItem>(days.Count, (row, index) => row.UpdateView(days[index]));
        _loopScrollPlayer.Refill();
        // Reads the count that ShowShares has just given the list, so that call has to come
        // earlier.
        bool isEmpty = days.Count == 0 && _loopScrollContribution.Count == 0;
        _goDays.SetActive(!isEmpty);
        _empty.SetActive(isEmpty);
        _empty.UpdateView("Guild_Nobody_Attacked");
    }

    internal static void ShowShares(ListView list)
    {
        // Each share is measured against the score of the first rank, so the order of the ranks
        // matters.
        var shares = GuildRaidContent.GetContributions();
        list.Init<GuildRaidContributionListItem>(shares.Count, (row, index) => row.UpdateView(shares[index]));
        list.Refill();
    }
}
