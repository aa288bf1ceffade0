using ContentBuilder.Art;
using ContentBuilder.Figures.Monsters;
using SkiaSharp;

namespace ContentBuilder.Figures.Helpers;

/// <summary>One of the townsfolk with four legs or wings. They are built and move like the small monsters, but stand nearly as tall as a hero.</summary>
/// <param name="Body">Its colours, gait and painter.</param>
/// <param name="Ground">The colour behind its portrait.</param>
/// <param name="Portrait">What a portrait shows of it, in the painter's units: the middle and the side of a square.</param>
internal sealed record Helper(Monster Body, Element Ground, (float X, float Y, float Side) Portrait)
{
    /// <summary>How its pictures begin: "h001".</summary>
    public string Id => $"h{Body.Number:000}";

    public Figure Figure
    {
        get
        {
            string name = $"{Id}_{Body.Name.ToLowerInvariant()}";
            return new Figure($"Helper/{name}/{name}_SkeletonData", Body.ToString(), Body.ToPuppet) { Title = Body.Name, Color = Ground, Density = 2.5f };
        }
    }

    /// <summary>Its face on a square with round corners, which the frames of the game cover.</summary>
    public void PaintPortrait(SKCanvas c, float size)
    {
        Tone tone = Palette.Of(Ground);
        using var square = Shape.Box(1, 1, size - 2, size - 2, size * .2f);
        c.Fade(square, tone.Base, tone.Light);
        c.Inside(square, () =>
        {
            c.Halo(size / 2, size * .55f, size * .62f, SKColors.White, .9f);
            float scale = size / Portrait.Side;
            c.At((size / 2) - (Portrait.X * scale), (size / 2) - (Portrait.Y * scale), scale / Body.Grow, () => Likeness.Still(c, Body.ToPuppet()));
        });
    }
}
