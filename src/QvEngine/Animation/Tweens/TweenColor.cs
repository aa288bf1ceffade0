using QvValues;

namespace QvEngine.Animation.Tweens;

/// <summary>Changes the colour of its object's picture.</summary>
public sealed class TweenColor : TweenComponent
{
    public Color Start { get; set; } = Color.White;

    public Color End { get; set; } = Color.White;

    private protected override void Apply(float way)
    {
        if (GameObject.Graphic is { } graphic) graphic.Color = Color.Lerp(Start, End, way);
    }
}
