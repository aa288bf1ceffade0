using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>The paints of one texture: one for each effect on it, with and without added light, in memory and on the graphics card.</summary>
internal sealed class TexturePaints
{
    /// <summary>Above this number, paints that were not used for a while are given up: effects come and go.</summary>
    private const int Enough = 16;

    private const int LongUnused = 120;

    /// <summary>A negative texel marks light, which has colour but no opacity. See <see cref="DrawList"/>.</summary>
    private static readonly SKRuntimeEffect LightShader = Shaders.Compile("""
        uniform shader picture;
        half4 main(float2 p) {
            bool isLight = p.x < 0;
            half4 c = picture.eval(float2(isLight ? -1 - p.x : p.x, p.y));
            return half4(c.rgb, isLight ? 0 : c.a);
        }
        """);

    // A picture in memory is painted by several threads.
    private readonly Lock _lock = new();
    private readonly List<Entry> _entries = [];
    private int _uses;

    public SKPaint Find(Texture texture, bool onGpu, Effect? effect, bool hasLight, SKImage image, int level)
    {
        using var scope = _lock.EnterScope();
        _uses++;
        foreach (ref var entry in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_entries))
        {
            if (entry.OnGpu != onGpu || entry.Level != level || entry.HasLight != hasLight || !ReferenceEquals(entry.Effect, effect)) continue;
            if (effect is not null && entry.Version != effect.Version) Fill(entry.Paint, texture, onGpu, effect, hasLight, image, level);
            entry = entry with { Version = effect?.Version ?? 0, LastUse = _uses };
            return entry.Paint;
        }

        if (_entries.Count >= Enough) DropUnused();
        var paint = new SKPaint();
        Fill(paint, texture, onGpu, effect, hasLight, image, level);
        _entries.Add(new Entry(onGpu, level, hasLight, effect, effect?.Version ?? 0, paint, _uses));
        return paint;
    }

    public void Clear()
    {
        foreach (var entry in _entries) entry.Paint.Dispose();
        _entries.Clear();
    }

    private static void Fill(SKPaint paint, Texture texture, bool onGpu, Effect? effect, bool hasLight, SKImage image, int level)
    {
        var tiling = texture.Repeats ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp;
        bool usesSmallerCopies = onGpu && texture.HasSmallerCopies && effect is not { HasSeams: true };
        var sampling = usesSmallerCopies ? new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest) : new SKSamplingOptions(SKFilterMode.Linear);
        var shader = image.ToShader(tiling, tiling, sampling, SKMatrix.CreateScale(1 << level, 1 << level));
        if (hasLight) shader = Shaders.Wrap(LightShader, shader);
        paint.Shader = effect is null ? shader : effect.Shade(shader, texture);
        paint.ColorFilter = effect?.MakeFilter();
    }

    private void DropUnused()
    {
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            if (_uses - _entries[i].LastUse < LongUnused) continue;

            // Not disposed: another thread may still be drawing with it.
            _entries.RemoveAt(i);
        }
    }

    private readonly record struct Entry(bool OnGpu, int Level, bool HasLight, Effect? Effect, int Version, SKPaint Paint, int LastUse);
}
