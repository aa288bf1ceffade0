/*
 * Joins the members from the battlefield response with the ranks it is given, and lists them by
 * rank; a click on a row opens that member's info.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Ui.Rows.Guilds.GuildWarVictoryPointsRankListItem;

namespace Game.Features.GuildWars;

/// <summary>Who of the own guild has won how many points so far. Whoever has not fought comes last.</summary>
public sealed class GuildWarVictoryPointsRankPopup : Popup
{
    [Bind] private ListView _members;

    public void UpdateView(List<Rank> ranks)
    {
        var members = DataManager.Guild.WarBattleFieldResponse?.PlayerMemberStates ?? [];
        // The members decide which rows exist: one without a rank still gets a row, while a rank
        // without a member gets none. OrderBy is stable, so equal ranks keep the order of the
        // members.
        ItemData[] rows =
        [
            .. members.Select((member, i) => ranks.Find(rank => rank.UserId == member.UserId) is { } rank ? new ItemData(rank, i) : new ItemData(member, i))
                .OrderBy(static row => row.Rank),
        ];
        _members.Init<GuildWarVictoryPointsRankListItem>(rows.Length, (row, i) =>
        {
            row.UpdateView(rows[i]);
            row.ClickEvent = static member => DataManager.User.OnOtherUserInfoPopup(((ItemData)member).UserId, null);
        });
        _members.Refill();
    }
}
