using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace QvEngine.Drawing.Memory;

/// <summary>Paints bands of the picture, one after the other, on one thread. Each has its own memory for layers.</summary>
internal sealed unsafe class BandPainter(MemoryPainter owner) : IThreadPoolWorkItem, IDisposable
{
    private readonly List<(PixelArea Area, StepKind Kind)> _open = [];
    private readonly List<(nint Pixels, int Size)> _buffers = [];

    /// <summary>Guarded by its owner.</summary>
    public bool IsBusy { get; set; }

    public void Execute() => owner.Help(this);

    public void Dispose()
    {
        foreach (var (pixels, _) in _buffers) NativeMemory.Free((void*)pixels);
        _buffers.Clear();
    }

    public void Paint(DrawList list, ReadOnlySpan<Shape> shapes, ReadOnlySpan<TexturePixels?> textures, PixelArea band)
    {
        var area = band;
        var steps = list.Steps;
        int next = 0;
        for (int i = 0; i < steps.Length; i++)
        {
            var step = steps[i];
            switch (step.Kind)
            {
                case StepKind.EndLayer: area = EndLayer(area); break;
                case StepKind.Triangles:
                    var seen = step.Clip is { } clip ? list.CutTo(area, clip) : area;
                    if (step.Effect is not null) PaintEffect(list, step, seen);
                    for (; next < shapes.Length && shapes[next].Step == i; next++)
                        if (shapes[next].Top < seen.Bottom && shapes[next].Bottom > seen.Top) PaintShape(shapes[next], step.Texture!, textures[i]!, seen);
                    break;
                default: area = BeginLayer(step, area, list.CutTo(area, step.Bounds)); break;
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void PaintShape(in Shape shape, Texture texture, TexturePixels pixels, PixelArea area)
    {
        var level = pixels.Level(shape.Level);
        float unit = 65536f / (1 << shape.Level);
        int du = (int)(shape.TexelPerX.X * unit), dv = (int)(shape.TexelPerX.Y * unit);
        var color = ToFactors(shape.Color);
        for (int y = Math.Max(shape.Top, area.Top), end = Math.Min(shape.Bottom, area.Bottom); y < end; y++)
        {
            var (first, to) = shape.Row(y);
            (int from, to) = (Math.Max(first, area.Left), Math.Min(to, area.Right));
            if (from >= to) continue;

            // Counted from where the row begins, so that a pixel looks the same whatever part is painted.
            var texel = (shape.Texel + (shape.TexelPerX * (first + 0.5f)) + (shape.TexelPerY * (y + 0.5f))) * unit;
            int u = (int)texel.X - 32768 + ((from - first) * du), v = (int)texel.Y - 32768 + ((from - first) * dv);
            uint* target = area.Pixel(from, y);
            if (shape.IsEvenlyColored)
            {
                RowFiller.Fill(target, to - from, level, u, v, du, dv, color, texture.Repeats);
                continue;
            }

            var changing = shape.Color + (shape.ColorPerX * (from + 0.5f)) + (shape.ColorPerY * (y + 0.5f));
            for (int x = from; x < to; x++, target++, changing += shape.ColorPerX, u += du, v += dv)
                RowFiller.FillAtEdge(target, level, u, v, ToFactors(changing), texture.Repeats);
        }
    }

    /// <summary>Parts of a colour from 0..255 to 0..256, by which texels are multiplied and shifted.</summary>
    private static Vector128<ushort> ToFactors(Vector128<float> color)
    {
        var whole = Vector128.ConvertToInt32(Vector128.Clamp(color, Vector128<float>.Zero, Vector128.Create(255f)) + Vector128.Create(0.5f));
        whole += whole >> 7;
        return Vector128.Narrow(whole, whole).AsUInt16();
    }

    /// <summary>Effects are programs for Skia. Their graphics are few, so it may take its time.</summary>
    private static void PaintEffect(DrawList list, DrawStep step, PixelArea area)
    {
        if (area.Top >= area.Bottom || area.Left >= area.Right) return;
        var info = new SKImageInfo(area.Right - area.Left, area.Bottom - area.Top, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info, (nint)area.Pixel(area.Left, area.Top), area.Stride * sizeof(uint));
        var canvas = surface.Canvas;
        canvas.Translate(list.MiddlePixel.X - area.Left, list.MiddlePixel.Y - area.Top);
        canvas.Scale(list.PixelsPerUnit, -list.PixelsPerUnit);
        list.DrawStep(canvas, step);
    }

    private PixelArea BeginLayer(DrawStep step, PixelArea below, PixelArea seen)
    {
        int width = seen.Right - seen.Left, size = width * (seen.Bottom - seen.Top);
        if (_buffers.Count == _open.Count) _buffers.Add((0, 0));
        var buffer = _buffers[_open.Count];
        if (buffer.Size < size)
        {
            NativeMemory.Free((void*)buffer.Pixels);
            _buffers[_open.Count] = buffer = ((nint)NativeMemory.Alloc((nuint)size, sizeof(uint)), size);
        }

        _open.Add((below, step.Kind));
        new Span<uint>((void*)buffer.Pixels, size).Clear();
        return new PixelArea((uint*)buffer.Pixels, width, seen.Left, seen.Top, seen.Right, seen.Bottom);
    }

    private PixelArea EndLayer(PixelArea layer)
    {
        var (below, kind) = _open[^1];
        _open.RemoveAt(_open.Count - 1);
        for (int y = layer.Top; y < layer.Bottom; y++)
        {
            uint* from = layer.Pixel(layer.Left, y), to = below.Pixel(layer.Left, y);
            for (int count = layer.Right - layer.Left; count > 0; count--, from++, to++)
                *to = kind switch
                {
                    StepKind.BeginShape => Premultiplied.Scale(*to, *from >> 24),
                    StepKind.BeginHoles => Premultiplied.Scale(*to, 255 - (*from >> 24)),
                    _ => *from == 0 ? *to : Premultiplied.Over(*from, *to),
                };
        }

        return below;
    }
}
