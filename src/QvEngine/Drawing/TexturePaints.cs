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

        // The paint keeps what it needs of them. What is left to the garbage collector holds its picture until then, and gives it back from a
        // thread to which the card does not belong: the program may crash.
        using var picture = image.ToShader(tiling, tiling, sampling, SKMatrix.CreateScale(1 << level, 1 << level));
        using var lit = hasLight ? Shaders.Wrap(LightShader, picture) : null;
        using var changed = effect?.Shade(lit ?? picture, texture);
        paint.Shader = changed ?? lit ?? picture;
        paint.ColorFilter = effect?.MakeFilter();
    }

    private void DropUnused()
    {
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            if (_uses - _entries[i].LastUse < LongUnused) continue;

            // In memory another thread may still be drawing with it.
            if (_entries[i].OnGpu) _entries[i].Paint.Dispose();
            _entries.RemoveAt(i);
        }
    }

    private readonly record struct Entry(bool OnGpu, int Level, bool HasLight, Effect? Effect, int Version, SKPaint Paint, int LastUse);
}
