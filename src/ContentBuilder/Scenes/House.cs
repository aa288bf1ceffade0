using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>
/// Gabled house seen from its front corner: (0,0) is the middle of the threshold, the side wall runs back to the right
/// and lies in the shade, the roof covers both.
/// </summary>
internal sealed record House(float Width, float Height, float Gable, Tone Wall, Tone Roof)
{
    private const float Overhang = 13;

    public float Depth { get; init; } = 64;
    public float Rise { get; init; } = 24;
    public Tone Beam { get; init; } = Palette.Wood;

    private float Edge => Width / 2;
    private float Apex => -Height - Gable;

    /// <param name="c">Where to draw.</param>
    /// <param name="front">Door and windows on the lit wall.</param>
    /// <param name="side">Windows on the side wall, in a frame of 100 units depth with the ground at 0.</param>
    public void Draw(SKCanvas c, Action front, Action? side = null)
    {
        c.Ground(Depth * .4f, 0, Width * 1.25f, .42f);
        var shade = Wall with { Light = Wall.Base, Base = Wall.Shade, Shade = Wall.Deep };
        using (var flank = Shape.Round(4, (Edge - 3, -Height), (Edge + Depth, -Height - Rise), (Edge + Depth - 2, -Rise), (Edge - 3, 2))) c.Toy(flank, shade, 3.4f, 10);
        OnSide(c, () =>
        {
            c.Flat(Shape.Box(0, -Height - 4, 100, 20, 0), Palette.Ink.Fade(.28f), 3);
            side?.Invoke();
        });

        using (var face = Shape.Round(5, (-Edge, -Height), (0, Apex + 8), (Edge, -Height), (Edge - 3, 2), (-Edge + 3, 2)))
        {
            c.Toy(face, Wall, 3.6f, 12);
            c.Inside(face, () => c.Line($"M{-Edge - 8},{-Height + 17} Q{-Edge * .45f},{-Height - Gable * .42f} 0,{Apex + 21} Q{Edge * .45f},{-Height - Gable * .42f} {Edge + 8},{-Height + 17}", Palette.Ink.Fade(.34f), 13, 3));
        }
        front();
        RoofPlane(c);
        Bargeboard(c);
    }

    private void OnSide(SKCanvas c, Action draw)
    {
        c.Save();
        c.Translate(Edge, 0);
        c.Concat(new SKMatrix(Depth / 100, 0, 0, -Rise / 100, 1, 0, 0, 0, 1));
        draw();
        c.Restore();
    }

    private void RoofPlane(SKCanvas c)
    {
        float eave = Edge + Overhang, low = -Height + 9;
        using var plane = Shape.Svg($"M-2,{Apex - 4} Q{Edge * .5f},{-Height - Gable * .44f} {eave},{low} L{eave + Depth + 6},{low - Rise - 2} Q{Edge * .5f + Depth + 8},{-Height - Gable * .44f - Rise} {Depth + 6},{Apex - Rise - 4}Z");
        Town.Roof(c, plane, Roof);
        c.Line($"M0,{Apex - 3} L{Depth + 6},{Apex - Rise - 3}", Roof.Line, 13);
        c.Line($"M0,{Apex - 3} L{Depth + 6},{Apex - Rise - 3}", Roof.Light, 6.4f);
    }

    /// <summary>The painted board that follows the gable; it separates lit wall and sky.</summary>
    private void Bargeboard(SKCanvas c)
    {
        string board = $"M{-Edge - Overhang},{-Height + 9} Q{-Edge * .5f},{-Height - Gable * .44f} 0,{Apex - 3} Q{Edge * .5f},{-Height - Gable * .44f} {Edge + Overhang},{-Height + 9}";
        c.Line(board, Roof.Line, 19);
        c.Line(board, Roof.Base, 12);
        c.At(-.6f, -2.6f, 1, () => c.Line(board, Roof.Light, 3.4f));
    }
}
