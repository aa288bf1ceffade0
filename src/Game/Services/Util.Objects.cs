using System.Collections;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;

namespace Game.Services;

/// <content>What one does with objects of a scene.</content>
public static partial class Util
{
    /// <summary>The first one on any of the objects. That none has it is an error.</summary>
    public static T FindComponent<T>(ReadOnlySpan<GameObject> objects) where T : class
    {
        foreach (var one in objects)
            if (one.Get<T>() is { } found) return found;
        throw new InvalidOperationException($"None of {objects.Length} objects has a {typeof(T).Name}.");
    }

    public static void SetAlpha(Graphic? graphic, float alpha)
    {
        if (graphic != null) graphic.Color = graphic.Color.WithAlpha(alpha);
    }

    /// <summary>Plays a clip, and calls when it is over. One that goes round never is, so nobody waits for it.</summary>
    public static IEnumerator CoPlay(ClipPlayer animation, string name, Action? end = null)
    {
        if (animation.Play(name) is not { Wrap: ClipWrap.Once } clip) yield break;
        yield return clip;
        end?.Invoke();
    }
}
