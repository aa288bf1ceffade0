namespace Game.Shell.Start;

/// <summary>Whether reminders may also come at night. Who wants none at all is not asked.</summary>
public enum PushNight
{
    Disable,
    On,
    Off,
}
