using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>A place as its file describes it: one light, and planes from the farthest to the nearest.</summary>
internal sealed class Place(string name, float width, float height, string file)
{
    /// <summary>From here down the ground of a battle covers what is far. Painted, it would only make the package larger.</summary>
    private const float Covered = 400;

    private readonly List<Cut> _cuts = [];

    public string Name { get; } = name;
    public float Width { get; } = width;
    public float Height { get; } = height;

    /// <summary>Hour, where sun or moon stand, and weather.</summary>
    public Phrase? Light { get; set; }

    public List<Plane> Planes { get; } = [];

    /// <summary>The earlier place that has the same near ground under the same light: its picture serves both.</summary>
    public string? Ground { get; set; }

    /// <summary>Whether it has no edges, as a small drawing in a book.</summary>
    public bool IsVignette { get; init; }

    private SKRect Area => new(0, 0, Width, Height);

    /// <summary>The first plane of the ground that runs past quickly, or -1.</summary>
    private int Near => Planes.FindIndex(static plane => plane.IsNear);

    /// <summary>The place in its files: whole or in strips, and the two layers of a battlefield.</summary>
    public IEnumerable<Picture> Pictures
    {
        get
        {
            if (IsVignette) yield return Picture(Name, Height, PaintVignette) with { IsCutOut = true };
            else if (_cuts.Count == 0) yield return Picture(Name, Height, Paint);
            foreach (var cut in _cuts) yield return Picture(cut.Name, cut.Height, c =>
            {
                c.Translate(0, -cut.Top);
                Paint(c);
            });
            if (Near > 0)
            {
                yield return Picture(Name + "_far", Height, c => Endless(c, PaintFar));
                if (Ground is null) yield return Picture(Name + "_near", Height, c => Endless(c, PaintNear)) with { IsCutOut = true };
            }
        }
    }

    /// <summary>strips COUNT: the place comes in pictures of equal height, one below the other.</summary>
    public void Split(int count)
    {
        for (int i = 0; i < count; i++) _cuts.Add(new Cut($"{Name}_{i + 1:00}", i * Height / count, Height / count));
    }

    public void Paint(SKCanvas c)
    {
        var e = Begin(c);
        foreach (var plane in Planes) plane.Paint(e, false);
        Weather.Over(e, Light!);
        Weather.Fall(e, Light!);
    }

    private void PaintVignette(SKCanvas c)
    {
        c.SaveLayer();
        Paint(c);
        using (var mask = new SKPaint { BlendMode = SKBlendMode.DstIn }) c.SaveLayer(mask);
        var (x, y, w, h) = (Width / 2, Height / 2, Width, Height);
        c.Flat(Shape.Balls(x, y, h * .42f, x - (w * .24f), y + (h * .05f), h * .36f, x + (w * .24f), y + (h * .04f), h * .37f, x - (w * .12f), y - (h * .08f), h * .36f, x + (w * .13f), y - (h * .1f), h * .35f, x, y + (h * .12f), h * .33f), SKColors.White, 7);
        c.Restore();
        c.Restore();
    }

    private void PaintFar(SKCanvas c)
    {
        var e = Begin(c);
        c.Save();
        c.ClipRect(new SKRect(-Width, 0, 2 * Width, Covered));
        foreach (var plane in Planes.Take(Near)) plane.Paint(e, false);
        Weather.Over(e, Light!);
        Weather.Fall(e, Light!);
        c.Restore();
    }

    /// <summary>The light over a place is painted on all of it, so what is air is cut out again.</summary>
    private void PaintNear(SKCanvas c)
    {
        var e = new Easel(c, Area, Hour(), new Random(7)) { IsEndless = true };
        void Ground()
        {
            foreach (var plane in Planes.Skip(Near)) plane.Paint(e, true);
        }
        c.SaveLayer();
        Ground();
        Weather.Over(e, Light!);
        using (var mask = new SKPaint { BlendMode = SKBlendMode.DstIn }) c.SaveLayer(mask);
        Ground();
        c.Restore();
        c.Restore();
    }

    /// <summary>The last units before the right edge turn into what lies before the left one, so that no line shows where two of a kind meet.</summary>
    private void Endless(SKCanvas c, Action<SKCanvas> paint)
    {
        const float Join = 28;
        paint(c);
        c.Save();
        c.ClipRect(new SKRect(Width - Join, 0, Width, Height));
        c.SaveLayer();
        c.Translate(Width, 0);
        paint(c);
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(-Join, 0), new(0, 0), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp) }) c.DrawRect(-Join, 0, Join, Height, fade);
        c.Restore();
        c.Restore();
    }

    /// <summary>The sky, wider than the picture.</summary>
    private Easel Begin(SKCanvas c)
    {
        var e = new Easel(c, Area, Hour(), new Random(7)) { IsEndless = Near > 0 };
        using (var sky = Ink.Down(new SKRect(0, 0, Width, MathF.Min(Height, Light!.Number(2, 380))), e.Light.Sky)) c.DrawRect(-40, 0, Width + 80, Height, sky);
        Weather.Behind(e, Light);
        return e;
    }

    private bool HasActors => Planes.Exists(static plane => plane.Phrases.Exists(static phrase => phrase.Word == "figure"));

    private Picture Picture(string name, float height, Action<SKCanvas> paint) => HasActors
        ? new(name, Width, height, paint) { Files = [file, .. Actors.MoveFiles] }
        : new(name, Width, height, paint) { Files = [file] };

    private Daylight Hour()
    {
        if (Light == null) throw new InvalidOperationException($"place {Name} has no light");
        return (Light.Flags.Count > 0 ? Daylight.Find(Light.Flags[0]) : null) ?? throw Light.Wrong($"expected: light HOUR X Y, the hour being one of {Daylight.Names}");
    }

    private readonly record struct Cut(string Name, float Top, float Height);
}
