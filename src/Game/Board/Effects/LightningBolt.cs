using System.Numerics;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>Bends lines into a zigzag along the object's x, and anew every few frames, so that they crackle. Both ends stay where they are.</summary>
public sealed class LightningBolt : Component
{
    private const int MostPoints = 24;

    /// <summary>All take the same way: a glow and the bright core in it.</summary>
    [Bind] private Polyline[] _lines;

    [Bind] private float _length = 300;
    [Bind] private float _kinkLength = 44;
    [Bind] private float _sway = 18;
    [Bind] private float _interval = 0.05f;

    private float _time;

    public void Strike(float length)
    {
        (_length, _time) = (length, 0);
        Bend();
    }

    protected override void OnCreated()
    {
        foreach (var line in _lines) line.PointCount = MostPoints;
    }

    protected override void OnShown() => Strike(_length);

    protected override void OnFrame()
    {
        _time += Time.Delta;
        if (_time >= _interval) Strike(_length);
    }

    private void Bend()
    {
        int count = Math.Clamp((int)(_length / _kinkLength) + 2, 4, MostPoints);
        Span<Vector2> points = stackalloc Vector2[count];
        float side = Chance.Next() < 0.5f ? -1 : 1;
        float bow = Chance.Range(-_sway, _sway);
        for (int i = 1; i < count - 1; i++, side = -side)
        {
            float way = (i + Chance.Range(-0.25f, 0.25f)) / (count - 1);
            points[i] = new Vector2(way * _length, (side * _sway * Chance.Range(0.2f, 1)) + (bow * MathF.Sin(way * MathF.PI)));
        }

        points[0] = Vector2.Zero;
        points[^1] = new Vector2(_length, 0);
        foreach (var line in _lines)
        {
            line.PointCount = count;
            points.CopyTo(line.Points);
        }
    }
}
