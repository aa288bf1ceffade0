/*
 * Shows the reward bands of a war in two tabs, both filled up front from the same table, so that
 * changing tabs just switches which list is active.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>What a war pays, won or lost.</summary>
public sealed class GuildWarRewardPopup : Popup
{
    [Bind] private ToggleGroup _tabs;

    /// <summary>Of a victory, and of a defeat.</summary>
    [Bind] private ListView[] _views = [];

    public void UpdateView()
    {
        var bands = MetaTableManager.GuildWarRewardRepository.GetDatas();
        // The index of the view decides the outcome: view 0 passes true for a victory, view 1
        // false.
        for (int i = 0; i < _views.Length; i++)
            GuildWarRewardInfoPopup.Fill(_views[i], [.. bands.Select((band, place) => new GuildWarRewardInfoListItem.ItemData(false, false, i == 0, null, band, place))]);
        _tabs.SelectQuietly(0);
        SetView(0);
    }

    protected override void OnStarted() => _tabs.Changed += SetView;

    private void SetView(int tab)
    {
        for (int i = 0; i < _views.Length; i++) _views[i].GameObject.SetActive(i == tab);
    }
}
