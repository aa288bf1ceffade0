using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Routines;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.StandIn;

/// <content>Alarms. They ring while the game runs; what fell due before is dropped at the next start, since the player is here already.</content>
internal sealed partial class ZLFacade
{
    /// <summary>Game time stands still while the computer sleeps, so that a longer wait would end that much too late.</summary>
    private const long LongestWait = 10_000;

    private readonly long _startedAt = Now;
    private DelayedCall? _nextRing;

    /// <summary>When the last note has been read. Those of one moment may still ring a second apart.</summary>
    private double _bannersUntil;

    /// <summary>Game time may run faster than the clock; then nothing is due yet, and the next look is set anew.</summary>
    private object? WaitForAlarm()
    {
        _nextRing?.Cancel();
        if (Device.Alarms.Count == 0) return null;
        long wait = Math.Clamp(Device.Alarms.Min(static alarm => alarm.DueAt) - Now, 1000, LongestWait);
        _nextRing = ZLPlugController.Instance.CallLater(wait / 1000f, Ring);
        return null;
    }

    private void Ring()
    {
        var due = Device.Alarms.FindAll(static alarm => alarm.DueAt <= Now);
        CancelAlarms(due.Contains);
        foreach (var alarm in due)
        {
            if (alarm.DueAt < _startedAt || !Device.AllowsAlarms) continue;
            _bannersUntil = Math.Max(_bannersUntil, Time.Now);
            ZLPlugController.Instance.CallLater((float)(_bannersUntil - Time.Now), () => AlarmBanner.Show(alarm.Message));
            _bannersUntil += AlarmBanner.Seconds;
            Answer(MainOwner, Callbacks.ON_RECEIVE_NOTIFICATION, Success(alarm.Message));
        }
    }

    private object? SetAlarm(int id, long interval, string message)
    {
        Device.Alarms.RemoveAll(alarm => alarm.Id == id);
        Device.Alarms.Add(new Alarm(id, Now + interval, message));
        _device.Save();
        return WaitForAlarm();
    }

    private object? CancelAlarms(Predicate<Alarm> which)
    {
        if (Device.Alarms.RemoveAll(which) > 0) _device.Save();
        return WaitForAlarm();
    }
}
