using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Tweens;

/// <summary>The changes that screens are made of. Each begins at the value that its target has when its turn comes.</summary>
public static class TweenExtensions
{
    /// <summary>To a place measured from its anchors, if asked for in whole units only.</summary>
    public static ValueTween<Vector2> MoveTo(this Transform transform, Vector2 to, float seconds, bool snaps = false) =>
        new(transform, TweenValue.Place, static t => Of(t).AnchoredPosition, static (t, value) => Of(t).AnchoredPosition = value, snaps ? SnapLerp : Vector2.Lerp, to, seconds);

    public static ValueTween<float> MoveXTo(this Transform transform, float to, float seconds) =>
        new(transform, TweenValue.X, static t => Of(t).AnchoredPosition.X,
            static (t, value) => Of(t).AnchoredPosition = Of(t).AnchoredPosition with { X = value }, float.Lerp, to, seconds);

    public static ValueTween<float> MoveYTo(this Transform transform, float to, float seconds) =>
        new(transform, TweenValue.Y, static t => Of(t).AnchoredPosition.Y,
            static (t, value) => Of(t).AnchoredPosition = Of(t).AnchoredPosition with { Y = value }, float.Lerp, to, seconds);

    /// <summary>To a place in the parent's space.</summary>
    public static ValueTween<Vector2> MoveLocalTo(this Transform transform, Vector2 to, float seconds, bool snaps = false) =>
        new(transform, TweenValue.Place, static t => Of(t).LocalPosition, static (t, value) => Of(t).LocalPosition = value, snaps ? SnapLerp : Vector2.Lerp, to, seconds);

    /// <summary>To a place on the screen.</summary>
    public static ValueTween<Vector2> MoveWorldTo(this Transform transform, Vector2 to, float seconds) =>
        new(transform, TweenValue.Place, static t => Of(t).Position, static (t, value) => Of(t).Position = value, Vector2.Lerp, to, seconds);

    public static ValueTween<Vector2> ScaleTo(this Transform transform, Vector2 to, float seconds) =>
        new(transform, TweenValue.Scale, static t => Of(t).Scale, static (t, value) => Of(t).Scale = value, Vector2.Lerp, to, seconds);

    public static ValueTween<Vector2> ScaleTo(this Transform transform, float to, float seconds) => transform.ScaleTo(new Vector2(to), seconds);

    public static ValueTween<Vector2> SizeTo(this Transform transform, Vector2 to, float seconds) =>
        new(transform, TweenValue.Size, static t => Of(t).SizeDelta, static (t, value) => Of(t).SizeDelta = value, Vector2.Lerp, to, seconds);

    /// <summary>To an angle in degrees; 360 more is one turn more.</summary>
    public static ValueTween<float> RotateTo(this Transform transform, float to, float seconds) =>
        new(transform, TweenValue.Rotation, static t => Of(t).Rotation, static (t, value) => Of(t).Rotation = value, float.Lerp, to, seconds);

    /// <summary>Swells by <paramref name="strength"/> and swings back. Its size itself does not change, so other tweens may go on with it.</summary>
    /// <param name="transform">What swells.</param>
    /// <param name="strength">How much it grows at first.</param>
    /// <param name="seconds">Until it is at rest.</param>
    /// <param name="swings">How often it changes its direction.</param>
    /// <param name="elasticity">How far it goes beyond its size on the way back, 0..1.</param>
    public static Tween PunchScale(this Transform transform, Vector2 strength, float seconds, int swings = 10, float elasticity = 1) =>
        new ValueTween<Vector2>(transform, TweenValue.Swell, static _ => default, static (t, value) => Of(t).Swell = value, Vector2.Lerp, strength, seconds)
            .SetEase(Swing(swings, elasticity));

    /// <summary>The same with its place.</summary>
    public static Tween PunchPosition(this Transform transform, Vector2 strength, float seconds, int swings = 10, float elasticity = 1) =>
        new ValueTween<Vector2>(transform, TweenValue.Shift, static _ => default, static (t, value) => Of(t).Shift = value, Vector2.Lerp, strength, seconds)
            .SetEase(Swing(swings, elasticity));

    /// <summary>Trembles round its place, by up to <paramref name="strength"/> units and ever less.</summary>
    public static Tween Shake(this Transform transform, float strength, float seconds) =>
        new ValueTween<float>(transform, TweenValue.Shift, static _ => 1, (t, left) => Of(t).Shift = Chance.InCircle() * strength * left, float.Lerp, 0, seconds)
            .SetEase(Ease.Linear);

    public static ValueTween<Color> ColorTo(this Graphic graphic, Color to, float seconds) =>
        new(graphic, TweenValue.Color, static g => ((Graphic)g).Color, static (g, value) => ((Graphic)g).Color = value, Color.Lerp, to, seconds);

    public static ValueTween<float> FadeTo(this Graphic graphic, float to, float seconds) =>
        new(graphic, TweenValue.Opacity, static g => ((Graphic)g).Color.A, static (g, value) => ((Graphic)g).Color = ((Graphic)g).Color.WithAlpha(value), float.Lerp, to, seconds);

    public static ValueTween<float> FadeTo(this CanvasGroup group, float to, float seconds) =>
        new(group, TweenValue.GroupOpacity, static g => ((CanvasGroup)g).Alpha, static (g, value) => ((CanvasGroup)g).Alpha = value, float.Lerp, to, seconds);

    /// <summary>Lets the text appear letter by letter.</summary>
    public static Tween TypeOn(this Text text, float seconds) =>
        new ValueTween<float>(text, TweenValue.Letters, static _ => 0,
            static (t, value) => ((Text)t).VisibleCharacters = value < 1 ? (int)(value * ((Text)t).CharacterCount) : int.MaxValue, float.Lerp, 1, seconds)
            .From(0).SetEase(Ease.Linear);

    /// <summary>Runs a number and gives it to <paramref name="step"/> each frame. It ends with the target.</summary>
    public static Tween Run(this Component target, float from, float to, float seconds, Action<float> step) =>
        new ValueTween<float>(target, TweenValue.None, _ => from, (_, value) => step(value), float.Lerp, to, seconds);

    private static Transform Of(object target) => (Transform)target;

    private static Vector2 SnapLerp(Vector2 from, Vector2 to, float way)
    {
        var at = Vector2.Lerp(from, to, way);
        return new Vector2(MathF.Round(at.X), MathF.Round(at.Y));
    }

    /// <summary>From 1 in ever smaller swings to 0.</summary>
    private static Func<float, float> Swing(int swings, float elasticity) => t =>
    {
        float wave = MathF.Sin(t * MathF.PI * Math.Max(1, swings)) * (1 - t);
        return wave < 0 ? wave * elasticity : wave;
    };
}
