using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Showings.Practice;

/// <summary>Lights that fly in an arc from the board to somebody on the field. All are drawn by this one graphic.</summary>
public sealed class PracticeSparks : Graphic
{
    private const float FlightSeconds = 0.45f;

    /// <summary>A block swells before it bursts and lets its light go.</summary>
    private const float BurstSeconds = 0.1f;
    private const int TailLength = 7;
    private const float TailStep = 0.028f;
    private const float HeadSize = 64;
    private const int HeavyPower = 80;

    [Bind] private Sprite? _glow;
    [Bind] private Sprite? _star;

    private readonly List<Spark> _flying = [];

    protected override void OnFrame()
    {
        for (int i = _flying.Count - 1; i >= 0; i--)
        {
            var spark = _flying[i];
            if (Time.Now < spark.Start + FlightSeconds) continue;
            _flying.RemoveAt(i);
            spark.To.Receive(spark.Power, spark.Color);
        }
    }

    public void Send(Vector2 from, PracticeFigure to, int power, Color color, float delay)
    {
        var bend = from + new Vector2(Chance.Range(-150f, 150f), Chance.Range(20f, 140f));
        _flying.Add(new Spark(from, bend, to, power, color, Time.Now + delay + BurstSeconds + Chance.Range(0f, 0.06f)));
    }

    protected override void Draw(DrawList list)
    {
        if (_glow is null || _star is null) return;
        foreach (var spark in _flying)
        {
            float way = (float)(Time.Now - spark.Start) / FlightSeconds;
            if (way <= 0) continue;
            float size = HeadSize * MathF.Min(1, way * 5) * (Math.Abs(spark.Power) > HeavyPower ? 1.7f : 1);
            for (int i = TailLength; i >= 0; i--)
                DrawAt(list, _glow, spark.At(way - (i * TailStep)), size * (1 - (i / (TailLength + 2f))), spark.Color);
            DrawAt(list, _star, spark.At(way), size * 0.8f, Color.White);
        }
    }

    private static void DrawAt(DrawList list, Sprite sprite, Vector2 place, float size, Color color) =>
        list.Sprite(sprite, Matrix3x2.CreateTranslation(place), new Rect(-size / 2, -size / 2, size, size), color);

    private readonly record struct Spark(Vector2 From, Vector2 Bend, PracticeFigure To, int Power, Color Color, double Start)
    {
        public Vector2 At(float time)
        {
            float way = Ease.InQuad(Math.Clamp(time, 0, 1));
            return Vector2.Lerp(Vector2.Lerp(From, Bend, way), Vector2.Lerp(Bend, To.Middle, way), way);
        }
    }
}
