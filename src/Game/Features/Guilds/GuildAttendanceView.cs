using System.Globalization;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvValues;

namespace Game.Features.Guilds;

/// <summary>The daily puzzle: its board, what the burst blocks have earned so far, and the clerk who counts them.</summary>
public sealed partial class GuildAttendanceView : ContentViewBase<GuildAttendanceContent>
{
    private const float FadeSeconds = 0.5f, ApplauseSeconds = 1;

    private static readonly Color Plenty = Color.Parse("#FFFA91"), None = Color.Parse("#FF5050");

    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Text _txtDestroyBlockCount;
    [Bind] private Text _txtRemainTurn;
    [Bind] private GameObject _complete;
    [Bind] private GameObject _trBlockUntilReward;
    [Bind] private Button _btnClose;

    private int _shownBlocks;

    /// <summary>Each opening has its number: what was begun in an earlier one ends.</summary>
    private int _visit;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        GameObject.SetActive(true);
        _ = Play(++_visit);
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => _content.OnEndContent();
        _btnNpc.Clicked += OnClick_NPC;
    }

    protected override void OnHidden()
    {
        _visit++;
        _arrived?.TrySetResult();
        DestroyPuzzle();
    }

    private async Task Play(int visit)
    {
        _canvasGroup.Alpha = 0;
        _trBlockUntilReward.SetActive(true);
        _complete.SetActive(false);
        _chanceShowParent.DestroyChildren();
        InitPuzzle((uint)_content.ViewData.Seed);
        ProcessReplayAll(_content.Steps);
        _shownBlocks = _content.ViewData.DestroyBlocks;
        ShowCounts();
        ShowScale();
        OnClick_NPC();
        await _canvasGroup.FadeTo(1, FadeSeconds);
        if (visit != _visit) return;
        _content.CheckInitialData();
        if (_content.ViewData.RemainCount > 0)
        {
            await ShowImageGuideIfNeeded();
            if (visit != _visit) return;
            _trBlockUntilReward.SetActive(false);
            _driver!.StartTurn();
        }
        else
        {
            await Finish(visit);
        }
    }

    /// <summary>The last move is made: the scale shows what it was all worth, and the player gets it, even if they have gone back to the hall.</summary>
    private async Task Finish(int visit)
    {
        _trBlockUntilReward.SetActive(true);
        bool isPaid = await _content.RequestGuildAttendRewardIfNeeded();
        if (isPaid && IsSeen()) await PerformScrollGetReward();
        if (IsSeen())
        {
            SetCompleteState();
            if (isPaid) await Wait.Seconds(ApplauseSeconds);
        }

        if (isPaid && !IsGone) _content.ShowReward();

        bool IsSeen() => !IsGone && visit == _visit;
    }

    private void ShowCounts()
    {
        _txtDestroyBlockCount.Value = _shownBlocks.ToString(CultureInfo.InvariantCulture);
        int left = _content.ViewData.RemainCount;
        _txtRemainTurn.Value = left.ToString(CultureInfo.InvariantCulture);
        _txtRemainTurn.Color = left > 0 ? Plenty : None;
    }
}
