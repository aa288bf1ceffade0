/*
 * Shows the time left until the next parade and calls an action once when it has run out.
 * SetWaitMode arms the clock, OnFrame redraws it when the whole second changes, and
 * StopRoutineTime disarms it. A null _done means that the clock is idle.
 */
using System.Globalization;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Advent;

/// <summary>The clock that runs until the next parade. Its hand goes round once a minute.</summary>
public sealed class AdventLobbyWait : ContentViewBase
{
    private const float SecondsARound = 60;

    [Bind] private Text _txtDays;
    [Bind] private Text _txtHours;
    [Bind] private Text _txtMinutes;
    [Bind] private Text _txtSeconds;
    [Bind] private Image _imgGauge;
    [Bind] private Transform _hand;

    private Action? _done;
    private long _shown;

    /// <summary>
    /// No whole second of remaining time equals -1, so the next frame draws at once.
    /// </summary>
    public void SetWaitMode(Action done) => (_done, _shown) = (done, -1);

    public void StopRoutineTime() => _done = null;

    protected override void OnFrame()
    {
        if (_done == null) return;
        var left = DataManager.Advent.GetStartTime();

        // The last second is written as 0 too, but the time is not over yet.
        if (left > TimeSpan.Zero && _shown == (long)left.TotalSeconds) return;
        _shown = (long)left.TotalSeconds;
        _txtDays.Value = ((int)left.TotalDays).ToString(CultureInfo.InvariantCulture);
        _txtHours.Value = left.Hours.ToString("D2", CultureInfo.InvariantCulture);
        _txtMinutes.Value = left.Minutes.ToString("D2", CultureInfo.InvariantCulture);
        _txtSeconds.Value = left.Seconds.ToString("D2", CultureInfo.InvariantCulture);
        // With 15 seconds left in the minute the gauge is 0.75 full and the hand stands at -270
        // degrees.
        _imgGauge.FillAmount = 1 - (left.Seconds / SecondsARound);
        _hand.Rotation = -360 * _imgGauge.FillAmount;
        if (left > TimeSpan.Zero) return;
        // Cleared before the call, so it runs once, and an action that calls SetWaitMode again
        // keeps its new callback.
        var done = _done;
        _done = null;
        done();
    }
}
