using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;

namespace Game.Board.Views;

/// <summary>Puts the parts of the board's views back where they rest.</summary>
internal static class Placing
{
    public static void ResetPlace(this Transform transform)
    {
        transform.AnchoredPosition = Vector2.Zero;
        transform.Rotation = 0;
        transform.Scale = Vector2.One;
    }

    public static void Restart(this TweenComponent tween)
    {
        tween.ResetToBeginning();
        tween.PlayForward();
    }
}
