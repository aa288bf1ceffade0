using QvEngine.Drawing;

namespace QvEngine.Animation.Tweens;

/// <summary>Fades its object: with all below it if it has a group, else its own picture.</summary>
public sealed class TweenAlpha : TweenComponent
{
    public float Start { get; set; }

    public float End { get; set; } = 1;

    private protected override void Apply(float way)
    {
        float alpha = float.Lerp(Start, End, way);
        if (Get<CanvasGroup>() is { } group) group.Alpha = alpha;
        else if (GameObject.Graphic is { } graphic) graphic.Color = graphic.Color.WithAlpha(alpha);
    }
}
