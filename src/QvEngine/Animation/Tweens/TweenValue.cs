namespace QvEngine.Animation.Tweens;

/// <summary>What a tween changes of its object. Of two that change the same, the newer one has it.</summary>
[Flags]
internal enum TweenValue
{
    None = 0,
    X = 1,
    Y = 2,
    Place = X | Y,
    Scale = 4,
    Size = 8,
    Rotation = 16,
    Shift = 32,
    Swell = 64,
    Paint = 128,
    Opacity = 256,
    Color = Paint | Opacity,
    GroupOpacity = 512,
    Fill = 1024,
    Letters = 2048,
}
