namespace Game.Shell.Start;

/// <summary>Whether news may also come at night. Who wants none at all is not asked.</summary>
public enum PushNight
{
    Disable,
    On,
    Off,
}
