using System.Numerics;
using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Moves;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Drawing.Memory;
using QvValues;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>A figure of the game in a film. The engine draws it, which is many times quicker with triangles than a canvas in memory.</summary>
internal sealed class Actor
{
    /// <summary>How far a fall throws a figure of size 1 back, and in how many seconds.</summary>
    private const float Thrown = 62, ThrownSeconds = .56f;

    private static readonly Rect Screen = new(0, -Shot.Height, Shot.Width, Shot.Height);
    private static readonly ThreadLocal<(DrawList List, MemoryPainter Painter)> Tools = new(static () => (new FrameRenderer().List, new MemoryPainter()));

    private readonly FigurePicture _picture;
    private readonly Texture _page;
    private readonly float _size, _scale;

    public Actor(string name, float size, MoveBook moves)
    {
        var puppet = Posters.Cast.Puppet(name);
        (_size, _scale) = (size, size / puppet.Grow);
        _picture = new FigurePicture(puppet, _scale * 1.2f, moves);
        _page = new Texture("actor", SKImage.FromBitmap(_picture.Page)) { HasSmallerCopies = false };

        // Asked for now, so that the threads that draw do not all make them at once.
        _ = _page.Pixels;
    }

    /// <param name="c">The canvas of a surface in memory, outside any layer.</param>
    /// <param name="script">When it begins which animation. "idle", "run" and "win" repeat, the others stay at their end.</param>
    public void Draw(SKCanvas c, SKPoint feet, float time, SKColorF light, (float Start, string Animation)[] script, bool flip = false)
    {
        var (start, animation) = script.LastOrDefault(step => step.Start <= time, script[0]);
        float length = _picture.Data.Find(animation)!.Length, played = MathF.Max(0, time - start);
        played = animation is "idle" or "run" or "win" ? played % length : MathF.Min(played, length);

        // A battle has room behind a figure. Here it lies where the film has put it.
        if (animation == "fall") feet.X += (flip ? -Thrown : Thrown) * _size * Ease.OutQuad(MathF.Min(1, played / ThrownSeconds));
        c.At(feet.X, feet.Y, _scale, () => Paint(c, animation, played, light), flip: flip);
    }

    private void Paint(SKCanvas c, string animation, float time, SKColorF light)
    {
        var (list, painter) = Tools.Value;
        list.Begin(Screen, pixelsPerUnit: 1, middlePixel: Vector2.Zero);
        foreach (var (part, points, color, isLight) in _picture.Meshes(animation, time))
        {
            var tint = new Color(color.R * light.Red, color.G * light.Green, color.B * light.Blue, color.A);
            Vertex[] vertices = [.. c.TotalMatrix.MapPoints(points).Select((point, i) => new Vertex(new Vector2(point.X, -point.Y), part.Texels[i], tint))];
            list.Mesh(_page, vertices, part.Triangles, isLight ? Blend.Additive : Blend.Normal);
        }
        using var pixels = c.Surface!.PeekPixels();
        painter.Paint(list, pixels, Screen);
    }
}
