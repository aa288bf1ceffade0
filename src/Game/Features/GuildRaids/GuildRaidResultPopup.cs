using Game.Ui;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>What the raid brought, and on the second tab who brought it.</summary>
public sealed class GuildRaidResultPopup : Popup<GuildRaidContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject[] _views;
    [Bind] private ListView _levels;
    [Bind] private ListView _shares;

    /// <summary>Stays for the next time.</summary>
    private int _tab;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _tabs.SelectQuietly(_tab);
        UpdateView(_tab);

        // The last level that was beaten stands out.
        GuildRaidRewardPopup.ShowLevels(_levels, _content, _content.Data.LevelsBeaten);
        GuildRaidContributionPopup.ShowShares(_shares);
    }

    protected override void OnStarted() => _tabs.Changed += UpdateView;

    private void UpdateView(int tab)
    {
        _tab = tab;
        for (int i = 0; i < _views.Length; i++) _views[i].SetActive(i == tab);
    }
}
