using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>What a painter of places works with: the canvas, the light, and luck that is the same in every build.</summary>
internal sealed class Easel(SKCanvas canvas, SKRect area, Daylight light, Random random)
{
    private readonly List<Glow> _glows = [];

    public SKCanvas Canvas { get; } = canvas;
    public SKRect Area { get; } = area;
    public Daylight Light { get; } = light;
    public Random Random { get; private set; } = random;

    /// <summary>Whether the picture goes on at its other edge, as the layers of a battlefield do when a troop walks on.</summary>
    public bool IsEndless { get; init; }

    /// <summary>Where things can stand, if the place has roads and rivers.</summary>
    public Land? Land { get; set; }

    /// <summary>Draws a thing at its place; its lights are kept for later, because neither night nor distance may dim them.</summary>
    public void Stand(float x, float y, float size, bool flip, int seed, Action<Easel> paint)
    {
        var inner = new Easel(Canvas, Area, Light, new Random(seed));
        Canvas.At(x, y, size, () => paint(inner), 0, flip);
        foreach (var glow in inner._glows) _glows.Add(glow with { X = x + glow.X * (flip ? -size : size), Y = y + glow.Y * size, Radius = glow.Radius * size });
    }

    public void Glow(float x, float y, float radius, string color = "#FFC45A", float strength = .8f, float flat = 1) =>
        _glows.Add(new Glow(x, y, radius, SKColor.Parse(color), strength, flat));

    /// <summary>A lamp or window: its light, and the pool that it throws on the ground.</summary>
    public void Lamp(float x, float y, float radius, float ground, string color = "#FFC45A")
    {
        Glow(x, y, radius, color);
        Glow(x, ground, radius * 1.3f, color, .5f, .3f);
    }

    /// <summary>Draws something wide; what reaches over an edge of an endless picture comes in again at the other one.</summary>
    public void Around(float x, float half, Action<float> draw)
    {
        if (IsEndless && x - half < Area.Left) draw(x + Area.Width);
        if (IsEndless && x + half > Area.Right) draw(x - Area.Width);
        draw(x);
    }

    public void Reseed(int seed) => Random = new Random(seed);

    public float Luck(float from, float to) => from + (to - from) * (float)Random.NextDouble();

    /// <summary>Paints the lights collected so far over what is there.</summary>
    /// <param name="share">Of their strength.</param>
    /// <param name="onAir">Whether there may be nothing yet below them, as in a front layer.</param>
    public void Shine(float share, bool onAir)
    {
        foreach (var glow in _glows)
        {
            Canvas.Save();
            Canvas.Translate(glow.X, glow.Y);
            Canvas.Scale(1, glow.Flat);
            // On the ground lamplight also changes the colour: added to moonlight alone it would only be pale.
            if (glow.Flat < 1 && !onAir) Spot(glow, .42f * share, SKBlendMode.SrcOver);
            Spot(glow, share * (glow.Flat < 1 ? .7f : 1), onAir ? SKBlendMode.SrcOver : SKBlendMode.Screen);
            Canvas.Restore();
        }
        _glows.Clear();
    }

    private void Spot(Glow glow, float share, SKBlendMode blend)
    {
        float strength = glow.Strength * share;
        using var paint = Ink.Glow(0, 0, glow.Radius, glow.Color.Fade(strength), glow.Color.Fade(strength * .5f), glow.Color.Fade(strength * .16f), glow.Color.Fade(0));
        paint.BlendMode = blend;
        Canvas.DrawCircle(0, 0, glow.Radius, paint);
    }
}
