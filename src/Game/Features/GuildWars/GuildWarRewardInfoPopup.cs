/*
 * Shows reward rows that the caller has prepared, in their given order; Fill is static and
 * internal so that GuildWarRewardPopup can fill its own lists the same way.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>Who earned what in the war that is over.</summary>
public sealed class GuildWarRewardInfoPopup : Popup
{
    [Bind] private ListView _rewards;

    public void UpdateView(IReadOnlyList<GuildWarRewardInfoListItem.ItemData> rows) => Fill(_rewards, rows);

    internal static void Fill(ListView list, IReadOnlyList<GuildWarRewardInfoListItem.ItemData> rows)
    {
        list.Init<GuildWarRewardInfoListItem>(rows.Count, (row, i) => row.UpdateView(rows[i]));
        list.Refill();
    }
}
