using QvEngine.Animation.Skeletons;

namespace Game.Ui.Widgets;

/// <summary>What figures do on the screens: something once, and then what they always do.</summary>
public static class SkeletonMoves
{
    /// <summary>Plays an animation, unless it plays on this track already.</summary>
    /// <param name="figure">Who plays.</param>
    /// <param name="animation">A figure that does not have it is done at once.</param>
    /// <param name="then">What it goes on with after one round. Empty: it stays as it is.</param>
    /// <param name="track">The lowest one is 0.</param>
    /// <param name="done">Called after the round.</param>
    /// <returns>How long one round lasts.</returns>
    public static float PlayOnce(this SkeletonGraphic figure, string animation, string then = "", int track = 0, Action? done = null)
    {
        if (!figure.HasAnimation(animation))
        {
            done?.Invoke();
            return 0;
        }

        var entry = figure.Current(track) is { Animation: { } playing } current && playing.Name == animation ? current : figure.Play(animation, false, track);
        float length = entry!.Animation!.Length;
        figure.CallLater(length, () =>
        {
            // Something else may have begun meanwhile, and then that goes on.
            if (then.Length > 0 && ReferenceEquals(figure.Current(track), entry)) figure.Play(then, true, track);
            done?.Invoke();
        });
        return length;
    }

    /// <summary>Plays an animation once over all others, for example a start at a hit, and lets it fade out.</summary>
    public static void PlayOver(this SkeletonGraphic figure, string animation, float mixSeconds)
    {
        int track = 1;
        while (figure.Current(track) is { IsComplete: false }) track++;
        figure.ClearTrack(track);
        if (figure.Play(animation, false, track) is not null) figure.QueueFadeOut(track, mixSeconds);
    }
}
