namespace QvEngine.Drawing;

/// <summary>
/// Keeps the pictures that are in memory within a budget. It watches those that can be read again, from their file or the bytes that were
/// downloaded, and gives up what was not drawn for the longest time. Whoever draws such a picture later finds it there again.
/// </summary>
public static class TextureMemory
{
    /// <summary>What was drawn of late stays, even above the budget: it may only be hidden for a moment.</summary>
    private const int RestFrames = 120;

    private const int FramesBetweenChecks = 30;

    private static readonly List<Texture> Watched = [];
    private static long _lastUpdate;
    private static int _lastFrame;
    private static int _nextCheck;

    /// <summary>
    /// How many bytes the pictures may take. In memory, those of all pages that people use take 440 MB; with less, each change of page would read some anew.
    /// </summary>
    public static long Budget { get; set; } = 512 << 20;

    /// <summary>How many bytes they take.</summary>
    public static long Used
    {
        get
        {
            long sum = 0;
            lock (Watched)
                foreach (var texture in Watched) sum += texture.Bytes;
            return sum;
        }
    }

    /// <summary>Whether the window is drawn by a graphics card, which takes pictures only whole. In memory they are unpacked tile by tile, where they are drawn.</summary>
    internal static bool IsOnCard { get; set; }

    /// <summary>Whether the window is so large that it shows nearly every picture finer than its half.</summary>
    internal static bool IsWindowFine { get; set; }

    /// <summary>The number of the frame that is drawn. Updates that were not drawn count too, so that it tells how long ago something was seen.</summary>
    internal static int Frame { get; private set; }

    /// <summary>Frees every picture that the last frame did not show, but for those that were read ahead and wait for their first one.</summary>
    public static void ReleaseUnused() => Release(static texture => texture.WasDrawn && texture.LastFrame < _lastFrame);

    internal static void BeginFrame()
    {
        (_lastFrame, Frame) = (Frame, Frame + (int)Math.Clamp(Time.Frame - _lastUpdate, 1, RestFrames));
        _lastUpdate = Time.Frame;
        if (Frame < _nextCheck) return;
        _nextCheck = Frame + FramesBetweenChecks;
        KeepToBudget();
    }

    /// <summary>Takes care of a texture until its pixels are released.</summary>
    internal static void Watch(Texture texture)
    {
        lock (Watched) Watched.Add(texture);
    }

    internal static void Reset() => Release(static _ => true);

    private static void KeepToBudget()
    {
        long excess = Used - Budget;
        if (excess <= 0) return;
        Texture[] idle;
        lock (Watched) idle = [.. Watched.Where(static texture => texture.LastFrame < Frame - RestFrames).OrderBy(static texture => texture.LastFrame)];
        foreach (var texture in idle)
        {
            if (excess <= 0) return;
            excess -= texture.Bytes;
            texture.Release();
        }
    }

    private static void Release(Func<Texture, bool> isGivenUp)
    {
        Texture[] found;
        lock (Watched) found = [.. Watched.Where(isGivenUp)];
        foreach (var texture in found) texture.Release();
    }

    /// <summary>The texture has no pixels any more.</summary>
    internal static void Forget(Texture texture)
    {
        lock (Watched) Watched.Remove(texture);
    }
}
