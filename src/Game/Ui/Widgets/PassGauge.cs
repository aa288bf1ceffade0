using System.Collections;
using System.Globalization;
using System.Numerics;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>
/// How far somebody is on a pass: the step, and how full the bar to the next one is. What was earned flies to it and fills it, once nothing
/// hides it from the player any more.
/// </summary>
public sealed class PassGauge : Component
{
    private const float FillSeconds = 0.6f;
    private const float Swell = 0.12f;
    private const float SwellSeconds = 0.3f;

    [Bind] private Text _txtStep;
    [Bind] private ProgressBar _points;

    private Stretch? _end;
    private Routine? _climb;
    private Tween? _fill;

    /// <summary>What a full bar says in place of its points; empty for the points.</summary>
    public string FullKey { get; set; } = "";

    /// <summary>Carries the points here. Without one they are simply there.</summary>
    [NotInLayout]
    public PointFlight? Flight { get; set; }

    /// <summary>Where on the screen the next points come from.</summary>
    [NotInLayout]
    public Vector2? Source { get; set; }

    /// <summary>Shows at once where a stretch ends.</summary>
    public void Show(Stretch at)
    {
        Stop();
        _end = at;
        Paint(at, at.To);
        if (FullKey.Length > 0 && at.To >= at.Max) _points.Text = LocalText.GetString(FullKey);
    }

    /// <summary>Climbs along one stretch after the other. It does not begin anew when it is on its way there already.</summary>
    public void Climb(IReadOnlyList<Stretch> way)
    {
        if (way.Count == 0 || (_end is { } end && way[^1].IsSamePlace(end))) return;
        Stop();
        _end = way[^1];
        var source = Source;
        Source = null;
        if (IsActiveAndEnabled) _climb = StartRoutine(Co_Climb(way, source));
        else Show(way[^1]);
    }

    /// <summary>What is still on its way is there at once.</summary>
    public void Skip()
    {
        if (_climb is { IsRunning: true } && _end is { } end) Show(end);
    }

    protected override void OnHidden()
    {
        Stop();
        _end = null;
    }

    private void Stop()
    {
        StopRoutine(_climb);
        _fill?.Kill();
        if (Flight != null) Flight.Stop();
    }

    private bool IsInView()
    {
        var top = GameService.Instance.PopupManager.GetTopPopup();
        return top == null || ReferenceEquals(top, GameObject.GetInParents<Popup>());
    }

    private IEnumerator Co_Climb(IReadOnlyList<Stretch> way, Vector2? source)
    {
        Paint(way[0], way[0].From);
        yield return Wait.Frames(1);
        yield return Wait.Until(IsInView);
        if (source is { } from && Flight != null)
        {
            yield return Flight.Fly(from, _txtStep.Transform.Position);
            _txtStep.Transform.PunchScale(new Vector2(Swell), SwellSeconds, 2);
        }

        foreach (var stretch in way)
        {
            _fill = this.Run(stretch.From, stretch.To, FillSeconds, points => Paint(stretch, (int)points));
            yield return _fill;
        }

        Show(way[^1]);
    }

    private void Paint(Stretch stretch, int points)
    {
        _txtStep.Value = stretch.Step.ToString(CultureInfo.InvariantCulture);
        _points.Text = $"{UIUtils.ToMonetary(points)}/{UIUtils.ToMonetary(stretch.Max)}";
        _points.Value = stretch.Max > 0 ? (float)points / stretch.Max : 0;
    }

    /// <summary>The bar on one step: it fills from some points to others, of so many that it holds.</summary>
    public sealed record Stretch(int Step, int From, int To, int Max)
    {
        internal bool IsSamePlace(Stretch other) => (Step, To, Max) == (other.Step, other.To, other.Max);
    }
}
