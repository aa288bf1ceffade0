/*
 * Switches between the ranking's boards and shows the time left, a title picture and a banner that
 * leads elsewhere. OnInitialize loads the pictures for the current parade, then Open starts the
 * countdown and shows board 0. UpdateTab hands the content to each board, and the chosen one fills
 * itself from the content's Data.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Rankings;

/// <summary>The parade's ranking on four boards.</summary>
public sealed class AdventRankingPopup : Popup<AdventRankingContent>
{
    [Bind] private Countdown _time;
    [Bind] private Text _txtLeft;
    [Bind] private ToggleGroup _types;

    /// <summary>In the order of the tabs.</summary>
    [Bind] private AdventRankingTabBase[] _tabs = [];
    [Bind] private Image _imgTitle;
    [Bind] private Button _btnBanner;
    [Bind] private Image _imgBanner;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var parade = DataManager.Advent.CurrentAdventData;
        // The names of both pictures are built from the parade's type, so without a parade neither
        // is loaded.
        if (parade == null) return;
        string name = parade.AdventType.LowerName();
        _ = DataManager.Advent.LoadTitleImg(_imgTitle, $"advent_ranking_banner_{name}");
        _ = DataManager.Advent.LoadTitleImg(_imgBanner, $"advent_rank_reward_banner_{name}");
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        var left = DataManager.Advent.GetEndTime();
        // With no time left the countdown is not begun, so the text that it would set at its end
        // is set directly.
        if (left > TimeSpan.Zero)
            _time.Begin(
                DataManager.Advent.CurrentAdventLobby!.EndAt, ShowEnd,
                static time => LocalText.GetStringFormat("Advent_Remaining_Time_Head", UIUtils.GetRemainingDateString2(time)));
        else ShowEnd();
        _types.SelectQuietly(0);
        // Called directly, so the first board is filled without waiting for an event from the
        // toggles.
        UpdateTab(0);
    }

    protected override void OnStarted() => _btnBanner.Clicked += OnClick_Banner;

    [Bind]
    private void OnClick_Guide()
    {
        _content.OnGuidePopup();
    }

    [Bind]
    private void UpdateTab(int type)
    {
        for (int i = 0; i < _tabs.Length; i++) _tabs[i].SetActive(i == type, _content);

        // Between two parades there is none to advertise.
        _btnBanner.GameObject.SetActive(type != 0 && DataManager.Advent.CurrentAdventData != null);
    }

    private void ShowEnd() => _txtLeft.Value = LocalText.GetString("Advent_Ranking_End");

    private void OnClick_Banner()
    {
        _content.OnShortCut(DataManager.Advent.CurrentAdventData?.ShortCut);
    }
}
