using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// Lays a row of smoothly scaled texels over a row of the target. This is where nearly all time of drawing in memory goes, so it works on
/// the four parts of a colour at once. Places in the texture count in 1/65536 pixels. None of this can be compiled ahead, because it uses what
/// the processor at hand can do; and the quick first version that a method usually gets would make the first pictures slow.
/// </summary>
internal static unsafe class RowFiller
{
    /// <summary>For each fraction of a pixel the weights of a texel and its right neighbour.</summary>
    private static readonly Vector128<ushort>[] Weights = MakeWeights();

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Fill(uint* target, int count, in TextureLevel texture, int u, int v, int du, int dv, Vector128<ushort> color, bool repeats)
    {
        int from = 0, to = count;
        Narrow(ref from, ref to, u, du, texture.Width - 1);
        Narrow(ref from, ref to, v, dv, texture.Height - 1);
        if (to <= from) (from, to) = (count, count);

        // At the texture's edges a neighbour is missing.
        for (int i = 0; i < from; i++) FillAtEdge(target + i, texture, u + (i * du), v + (i * dv), color, repeats);
        FillInside(target + from, to - from, texture, u + (from * du), v + (from * dv), du, dv, color);
        for (int i = to; i < count; i++) FillAtEdge(target + i, texture, u + (i * du), v + (i * dv), color, repeats);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void FillAtEdge(uint* target, in TextureLevel texture, int u, int v, Vector128<ushort> color, bool repeats)
    {
        int x = u >> 16, y = v >> 16;
        int left = Wrap(x, texture.Width, repeats), right = Wrap(x + 1, texture.Width, repeats);
        uint* top = texture.Pixels + ((long)Wrap(y, texture.Height, repeats) * texture.Stride);
        uint* bottom = texture.Pixels + ((long)Wrap(y + 1, texture.Height, repeats) * texture.Stride);
        Blend(target, top[left] | ((ulong)top[right] << 32), bottom[left] | ((ulong)bottom[right] << 32), u, v, color);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void FillInside(uint* target, int count, in TextureLevel texture, int u, int v, int du, int dv, Vector128<ushort> color)
    {
        uint* pixels = texture.Pixels;
        long stride = texture.Stride;
        uint* end = target + count;
        if (du == 1 << 16 && dv == 0 && ((u | v) & 0xFF00) == 0)
        {
            // Texel for pixel, as texts and still pictures in their own size are: nothing to mix.
            uint* texel = pixels + ((v >> 16) * stride) + (u >> 16);
            for (; target + 1 < end; target += 2, texel += 2, u += 2 << 16)
                if (Unsafe.ReadUnaligned<ulong>(texel) is var two and not 0) LayTwo(target, Vector128.WidenLower(Vector128.CreateScalarUnsafe(two).AsByte()), color);
        }

        if (Vector256.IsHardwareAccelerated)
            for (; target + 1 < end; target += 2)
            {
                uint* first = pixels + ((v >> 16) * stride) + (u >> 16);
                uint* second = pixels + (((v + dv) >> 16) * stride) + ((u + du) >> 16);
                var top = Vector128.Create(Unsafe.ReadUnaligned<ulong>(first), Unsafe.ReadUnaligned<ulong>(second));
                var bottom = Vector128.Create(Unsafe.ReadUnaligned<ulong>(first + stride), Unsafe.ReadUnaligned<ulong>(second + stride));
                if ((top | bottom) != Vector128<ulong>.Zero) BlendTwo(target, top.AsByte(), bottom.AsByte(), u, v, u + du, v + dv, color);
                u += du * 2;
                v += dv * 2;
            }

        for (; target < end; target++)
        {
            uint* texel = pixels + ((v >> 16) * stride) + (u >> 16);
            ulong top = Unsafe.ReadUnaligned<ulong>(texel), bottom = Unsafe.ReadUnaligned<ulong>(texel + stride);
            if ((top | bottom) != 0) Blend(target, top, bottom, u, v, color);
            u += du;
            v += dv;
        }
    }

    /// <summary>The same as <see cref="Blend"/> for two neighbours at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void BlendTwo(uint* target, Vector128<byte> top, Vector128<byte> bottom, int u, int v, int nextU, int nextV, Vector128<ushort> color)
    {
        var half = Vector256.Create((ushort)128);
        var upper = Vector256.WidenLower(top.ToVector256Unsafe());
        var lower = Vector256.WidenLower(bottom.ToVector256Unsafe());
        var down = Vector256.Create(Vector128.Create((ushort)((v >> 8) & 255)), Vector128.Create((ushort)((nextV >> 8) & 255)));
        var column = ((upper * (Vector256.Create((ushort)256) - down)) + (lower * down) + half) >>> 8;
        var pair = column * Vector256.Create(WeightsAt(u), WeightsAt(nextU));
        var texel = (pair + Vector256.Shuffle(pair, Vector256.Create((ushort)4, 5, 6, 7, 4, 5, 6, 7, 12, 13, 14, 15, 12, 13, 14, 15)) + half) >>> 8;
        var both = Vector256.Shuffle(texel.AsUInt64(), Vector256.Create(0ul, 2, 0, 2)).GetLower().AsUInt16();
        LayTwo(target, both, color);
    }

    /// <summary>Tints two texels and lays them over two pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void LayTwo(uint* target, Vector128<ushort> texels, Vector128<ushort> color)
    {
        var half = Vector128.Create((ushort)128);
        var source = ((texels * color) + half) >>> 8;
        var alpha = Vector128.Shuffle(source, Vector128.Create((ushort)3, 3, 3, 3, 7, 7, 7, 7));
        var ground = Vector128.WidenLower(Vector128.CreateScalarUnsafe(Unsafe.ReadUnaligned<ulong>(target)).AsByte());
        var sum = source + (((ground * (Vector128.Create((ushort)256) - alpha - (alpha >>> 7))) + half) >>> 8);
        Unsafe.WriteUnaligned(target, Vector128.NarrowWithSaturation(sum, sum).AsUInt64().ToScalar());
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> WeightsAt(int u) => Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(Weights), (u >> 8) & 255);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Blend(uint* target, ulong top, ulong bottom, int u, int v, Vector128<ushort> color)
    {
        var upper = Vector128.WidenLower(Vector128.CreateScalarUnsafe(top).AsByte());
        var lower = Vector128.WidenLower(Vector128.CreateScalarUnsafe(bottom).AsByte());
        ushort down = (ushort)((v >> 8) & 255);
        var half = Vector128.Create((ushort)128);
        var column = ((upper * (ushort)(256 - down)) + (lower * down) + half) >>> 8;
        var pair = column * WeightsAt(u);
        var texel = (pair + Vector128.Shuffle(pair, Vector128.Create((ushort)4, 5, 6, 7, 4, 5, 6, 7)) + half) >>> 8;
        var source = ((texel * color) + half) >>> 8;
        int alpha = source.GetElement(3);
        var ground = Vector128.WidenLower(Vector128.CreateScalarUnsafe(*target).AsByte());
        var sum = source + (((ground * (ushort)(256 - alpha - (alpha >> 7))) + half) >>> 8);
        *target = Vector128.NarrowWithSaturation(sum, sum).AsUInt32().ToScalar();
    }

    /// <summary>Narrows a range to the steps at which a place and its next neighbour lie inside.</summary>
    private static void Narrow(ref int from, ref int to, long start, long step, long last)
    {
        long end = (last << 16) - 1;
        if (step == 0)
        {
            if (start < 0 || start > end) to = from;
            return;
        }

        if (step < 0) (start, step) = (end - start, -step);
        long first = start >= 0 ? 0 : (-start + step - 1) / step;
        long behind = start > end ? 0 : ((end - start) / step) + 1;
        from = (int)Math.Max(from, Math.Min(first, int.MaxValue));
        to = (int)Math.Min(to, behind);
    }

    private static int Wrap(int at, int size, bool repeats) => !repeats ? Math.Clamp(at, 0, size - 1) : (at %= size) < 0 ? at + size : at;

    private static Vector128<ushort>[] MakeWeights()
    {
        var weights = new Vector128<ushort>[256];
        for (int i = 0; i < weights.Length; i++) weights[i] = Vector128.Create(Vector64.Create((ushort)(256 - i)), Vector64.Create((ushort)i));
        return weights;
    }
}
