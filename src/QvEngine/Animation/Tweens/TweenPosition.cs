using System.Numerics;

namespace QvEngine.Animation.Tweens;

/// <summary>Moves its object, measured from its anchors.</summary>
public sealed class TweenPosition : TweenComponent
{
    public Vector2 Start { get; set; }

    public Vector2 End { get; set; }

    private protected override void Apply(float way) => Transform.AnchoredPosition = Vector2.Lerp(Start, End, way);
}
