/*
 * Shows the icons of one tab at a time in a single list. ShowTab gathers the sprites of the tab's
 * families through IconCell.Named and sets the list up anew, and OnStarted opens the first tab.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>All icons with their names, a family on each tab.</summary>
public sealed class IconPage : Component
{
    /// <summary>
    /// The position here is the number that ShowTab gets. The prefix both selects the sprites and
    /// is cut from the name, so "skill_fire_ball" would read "Fire ball".
    /// </summary>
    private static readonly (string Atlas, string Prefix)[][] Tabs =
    [
        [("icons", "itemicon_li_")],
        [("icons", "icon_")],
        [("icons", "skill_")],
        [("battle", "status_"), ("icons", "unit_i_stat_")],
        [("modes", "league_rank_"), ("modes", "league_box_"), ("modes", "common_i_"), ("modes", "guild_mark_")],
    ];

    [Bind] private ListView _cells;

    protected override void OnStarted() => ShowTab(0);

    [Bind]
    private void ShowTab(int tab)
    {
        (Sprite Icon, string Name)[] icons =
        [
            .. from family in Tabs[tab]
               from icon in IconCell.Named(family.Atlas, family.Prefix)
               select (icon, Captions.Of(icon.Name[family.Prefix.Length..])),
        ];
        _cells.Init<IconCell>(icons.Length, (cell, index) => cell.Show(icons[index].Icon, icons[index].Name));
        _cells.Refill();
    }
}
