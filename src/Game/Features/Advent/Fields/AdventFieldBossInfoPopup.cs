/*
 * Fills the title and the button when it opens and then shows one tab at a time, starting with the
 * first. UpdateTab hands the content's data to the tabs, and the enter button closes the popup
 * before the content leads on.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Fields;

/// <summary>The parade's leader on three boards, before one takes them on.</summary>
public sealed class AdventFieldBossInfoPopup : Popup<AdventFieldBossInfoContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private ToggleGroup _types;

    /// <summary>In the order of the tabs.</summary>
    [Bind] private AdventInfoTabBase[] _tabs = [];
    [Bind] private Button _btnEnter;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _txtTitle.Value = LocalText.GetString(_content.Data?.MonsterCustomData.Data.StrName);
        _btnEnter.Text = LocalText.GetStringFormat("Advent_Btn_Enter_Stage", _txtTitle.Value);
        _types.SelectQuietly(0);
        // Called directly, so that the first board is filled without relying on an event from the
        // quiet selection above.
        UpdateTab(0);
    }

    protected override void OnStarted() => _btnEnter.Clicked += OnClick_Enter;

    [Bind]
    private void UpdateTab(int type)
    {
        if (_content.Data is not { } data) return;
        // Each tab gets the call, so the one shown before is hidden in the same pass.
        for (int i = 0; i < _tabs.Length; i++) _tabs[i].SetActive(i == type, data);
    }

    private void OnClick_Enter()
    {
        Close();
        _content.OnEnter();
    }
}
