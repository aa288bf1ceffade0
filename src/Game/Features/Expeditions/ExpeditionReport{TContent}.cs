using System.Globalization;
using System.Numerics;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Expeditions;

/// <summary>Counts up one thing after another. A tap on the key, or the back key, shows the end at once; only then it can be closed.</summary>
public abstract class ExpeditionReport<TContent> : Popup<TContent> where TContent : class, IContent
{
    protected const float GaugeSeconds = 0.25f;

    private const float SwellSeconds = 0.5f;
    private const float ShrinkSeconds = 0.3f;
    private const float Swollen = 2;

    [Bind] private Button _btnSkip;
    [Bind] private Button _btnClose;

    private Tween? _counting;
    private int _round;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SetEnded(false);
        _ = Tell(++_round);
    }

    public override void Close()
    {
        _round++;
        _counting?.Kill();
        base.Close();
    }

    public override bool OnClick_Escape()
    {
        if (!_btnSkip.GameObject.ActiveSelf) return base.OnClick_Escape();
        OnClick_Skip();
        return false;
    }

    protected override void OnStarted()
    {
        _btnSkip.Clicked += OnClick_Skip;
        _btnClose.Clicked += () => OnClick_Escape();
    }

    /// <summary>One thing after another. Stops when <see cref="IsOver"/> says so.</summary>
    protected abstract Task TellAsync(int round);

    /// <summary>Everything as it is in the end.</summary>
    protected abstract void ShowEnd();

    /// <summary>Whether this telling was skipped or closed meanwhile.</summary>
    protected bool IsOver(int round) => IsGone || round != _round || !IsOpened;

    /// <param name="swells">For the sum that counts most.</param>
    protected async Task CountUp(Text text, int value, float seconds, bool swells = false)
    {
        text.Transform.Scale = Vector2.One;
        if (swells) _ = text.Transform.ScaleTo(Swollen, SwellSeconds).SetEase(Ease.OutQuad).OnComplete(() => text.Transform.ScaleTo(1, ShrinkSeconds));
        _counting = text.Run(0, value, seconds, step => Write(text, (int)step)).SetEase(Ease.OutQuad);
        await _counting;
    }

    protected static void Write(Text text, int value) => text.Value = value.ToString(CultureInfo.InvariantCulture);

    private async Task Tell(int round)
    {
        await TellAsync(round);
        if (!IsOver(round)) SetEnded(true);
    }

    private void OnClick_Skip()
    {
        _round++;
        _counting?.Kill();
        ShowEnd();
        SetEnded(true);
    }

    private void SetEnded(bool isEnded)
    {
        _btnSkip.GameObject.SetActive(!isEnded);
        _btnClose.GameObject.SetActive(isEnded);
    }
}
