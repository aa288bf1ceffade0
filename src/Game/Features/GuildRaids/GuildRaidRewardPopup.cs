/*
 * Lists the rewards by level, with the raid's current level as the marked one; the result popup
 * fills its own list through the same ShowLevels, but marks the levels beaten.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>What each level of the raid pays, around the one that is fought now.</summary>
public sealed class GuildRaidRewardPopup : Popup<GuildRaidContent>
{
    [Bind] private ListView _levels;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        ShowLevels(_levels, _content, _content.Data.Level);
    }

    internal static void ShowLevels(ListView list, GuildRaidContent raid, int markedLevel)
    {
        var levels = raid.GetRewardGroup(markedLevel);
        list.Init<GuildRaidRewardListItem>(levels.Count, (row, index) => row.UpdateView(levels[index]));
        list.Refill();
        // Centres on the raid's current level, whatever markedLevel is. If the group lacks it,
        // FindIndex gives -1 and Max turns that into the first row.
        list.CenterOn(Math.Max(levels.FindIndex(level => level.Level == raid.Data.Level), 0));
    }
}
