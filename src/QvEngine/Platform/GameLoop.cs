using System.Diagnostics;
using System.Runtime.InteropServices;
using QvEngine.Audio;
using SDL;

namespace QvEngine.Platform;

/// <summary>Plays the game in a window until the player closes it or the game ends itself.</summary>
public static class GameLoop
{
    private static volatile bool _ended;

    /// <summary>The open window, for the clipboard and the text input; null when there is none.</summary>
    public static GameWindow? Window { get; private set; }

    /// <summary>A picture is drawn after so many updates: more than one saves power while nobody looks. The game's pace stays.</summary>
    public static int UpdatesPerPicture { get; set; } = 1;

    /// <summary>The game has something to get done even if the player has turned to another window: until then the computer does not fall asleep.</summary>
    public static bool WorksUnseen { get; set; }

    /// <summary>Ends the program after this frame.</summary>
    public static void End() => _ended = true;

    /// <summary>False when there was nothing to see the game on.</summary>
    public static bool Run(string title)
    {
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInGoodOrder);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInGoodOrder);
        using var window = Window = GameWindow.TryOpen(title);
        bool canBeSeen = !_ended;
        if (canBeSeen) AudioDevice.Open();
        var pacer = new FramePacer();
        int unseen = 0;
        long last = Stopwatch.GetTimestamp();
        while (!_ended && window is not { IsOpen: false })
        {
            window?.ReadEvents();
            window?.KeepAwake(ApplicationEvents.HasFocus || WorksUnseen);
            long now = Stopwatch.GetTimestamp();
            int updates = pacer.Take(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            for (int i = 0; i < updates; i++) FrameLoop.Step();
            unseen += updates;
            if (unseen >= Math.Max(1, UpdatesPerPicture))
            {
                unseen = 0;
                if (window is { IsHidden: false } && !PictureHold.IsAnyOpen) window.Present();
            }

            // The display's own rhythm may hold Present back; what is left of the frame is for others, and the last bit is slept away.
            MainThread.Rest(pacer.Remaining - Stopwatch.GetElapsedTime(now).TotalSeconds);
            double rest = pacer.Remaining - Stopwatch.GetElapsedTime(now).TotalSeconds;
            if (rest > 0) SDL3.SDL_DelayNS((ulong)(rest * 1e9));
        }

        ApplicationEvents.Quit();
        AudioDevice.Close();
        Window = null;
        return canBeSeen;
    }

    /// <summary>A second signal ends the program at once, in case the game no longer answers.</summary>
    private static void EndInGoodOrder(PosixSignalContext signal)
    {
        signal.Cancel = !_ended;
        End();
    }
}
