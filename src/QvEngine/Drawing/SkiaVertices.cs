using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// Draws triangles through Skia's own functions. The wrapper class would make a managed object with a finaliser for every batch of
/// every frame; this makes none.
/// </summary>
internal static unsafe partial class SkiaVertices
{
    private const string Library = "libSkiaSharp";

    public static void Draw(SKCanvas canvas, SKPaint paint, ReadOnlySpan<Vector2> positions, ReadOnlySpan<Vector2> texels,
        ReadOnlySpan<uint> colors, ReadOnlySpan<ushort> indices)
    {
        fixed (Vector2* position = positions)
        fixed (Vector2* texel = texels)
        fixed (uint* color = colors)
        fixed (ushort* index = indices)
        {
            nint vertices = Make((int)SKVertexMode.Triangles, positions.Length, position, texel, color, indices.Length, index);
            DrawOn(canvas.Handle, vertices, (int)SKBlendMode.Modulate, paint.Handle);
            Release(vertices);
        }
    }

    [LibraryImport(Library, EntryPoint = "sk_vertices_make_copy")]
    private static partial nint Make(int mode, int count, Vector2* positions, Vector2* texels, uint* colors, int indexCount, ushort* indices);

    [LibraryImport(Library, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void DrawOn(nint canvas, nint vertices, int blend, nint paint);

    [LibraryImport(Library, EntryPoint = "sk_vertices_unref")]
    private static partial void Release(nint vertices);
}
