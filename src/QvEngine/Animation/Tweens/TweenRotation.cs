namespace QvEngine.Animation.Tweens;

/// <summary>Turns its object, in degrees.</summary>
public sealed class TweenRotation : TweenComponent
{
    public float Start { get; set; }

    public float End { get; set; }

    private protected override void Apply(float way) => Transform.Rotation = float.Lerp(Start, End, way);
}
