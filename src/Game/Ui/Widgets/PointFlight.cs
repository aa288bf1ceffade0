using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>A handful of points that fly in an arc from where they were earned to where they are counted. It lies over what they cross.</summary>
public sealed class PointFlight : Component
{
    private const float Seconds = 0.6f;
    private const float Gap = 0.07f;
    private const float Height = 90;

    [Bind] private Image[] _points = [];

    [NotInLayout]
    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            foreach (var point in _points) point.Sprite = value;
        }
    }

    /// <summary>From one place of the screen to another. Who waits for it goes on when the last point has arrived.</summary>
    public Tween Fly(Vector2 from, Vector2 to)
    {
        Stop();
        return _points.Select((_, index) => Fly(index, from, to)).ToList()[^1];
    }

    public void Stop() => Tween.KillAll(this);

    protected override void OnHidden() => Stop();

    private Tween Fly(int index, Vector2 from, Vector2 to)
    {
        var point = _points[index];
        float height = Height * (index + 1) / _points.Length;
        void Move(float way) => point.Transform.Position = Vector2.Lerp(from, to, way) + new Vector2(0, height * MathF.Sin(way * MathF.PI));
        return this.Run(0, 1, Seconds, Move).SetEase(Ease.InOutQuad).SetDelay(index * Gap)
            .OnStart(() => point.GameObject.SetActive(true)).OnKill(() => point.GameObject.SetActive(false));
    }
}
