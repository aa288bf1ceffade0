using Game.Platform.Bridge;
using QvEngine.Routines;
using static Game.Platform.Bridge.Constants;

namespace Game.Platform.StandIn;

/// <content>Alarms. They ring while the game runs; what fell due before is dropped at the next start, since the player is here already.</content>
internal sealed partial class ZLFacade
{
    private const long LongestWait = 3_600_000;

    private readonly long _startedAt = Now;
    private DelayedCall? _nextRing;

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
            AlarmBanner.Show(alarm.Message);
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
