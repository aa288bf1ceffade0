namespace QvEngine.Audio;

/// <summary>Short sounds that belong to no object and play to their end, such as the tap of a button that closes its own popup.</summary>
public static class SoundEffects
{
    private static readonly List<AudioClip> StartedThisFrame = [];
    private static long _frame;

    /// <summary>The volume that the player chose for effects, 0 to 1. Whoever keeps the settings sets it.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Plays the sound at this path, but once only however many ask for it in one frame.</summary>
    public static void Play(string path)
    {
        if (_frame != Time.Frame) StartedThisFrame.Clear();
        _frame = Time.Frame;
        if (AudioClip.Find(path) is not { } clip || StartedThisFrame.Contains(clip)) return;
        StartedThisFrame.Add(clip);
        Mixer.Start(clip, clip, Volume, pitch: 1, loops: false, seconds: 0);
    }

    internal static void Reset()
    {
        StartedThisFrame.Clear();
        Volume = 1;
    }
}
