using System.Numerics;

namespace QvEngine.Animation.Tweens;

/// <summary>Changes the size of its object.</summary>
public sealed class TweenSize : TweenComponent
{
    public Vector2 Start { get; set; }

    public Vector2 End { get; set; }

    private protected override void Apply(float way) => Transform.SizeDelta = Vector2.Lerp(Start, End, way);
}
