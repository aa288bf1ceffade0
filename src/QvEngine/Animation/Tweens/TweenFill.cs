using QvEngine.Drawing;

namespace QvEngine.Animation.Tweens;

/// <summary>Fills its object's image.</summary>
public sealed class TweenFill : TweenComponent
{
    public float Start { get; set; }

    public float End { get; set; } = 1;

    private protected override void Apply(float way)
    {
        if (GameObject.Graphic is Image image) image.FillAmount = float.Lerp(Start, End, way);
    }
}
