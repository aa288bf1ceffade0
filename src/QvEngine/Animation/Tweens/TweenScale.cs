using System.Numerics;

namespace QvEngine.Animation.Tweens;

/// <summary>Lets its object grow or shrink.</summary>
public sealed class TweenScale : TweenComponent
{
    public Vector2 Start { get; set; } = Vector2.One;

    public Vector2 End { get; set; } = Vector2.One;

    private protected override void Apply(float way) => Transform.Scale = Vector2.Lerp(Start, End, way);
}
