using SkiaSharp;

namespace ContentBuilder.Figures.Portraits;

/// <summary>What a portrait must show of a figure: all from the tip of the hat down to the chin.</summary>
/// <param name="Crown">The box round what stands above the head: hat, horns, ears, a tuft.</param>
/// <param name="Middle">Where the face is, from left to right.</param>
/// <param name="Chin">Where it ends.</param>
/// <param name="Breadth">How much of the figure's width fills a card, if nothing asks for more room.</param>
internal readonly record struct Bust(SKRect Crown, float Middle, float Chin, float Breadth)
{
    private const float Far = 1000;

    /// <summary>Shares of a card's size: the air above the hat, and how far the face may leave the middle for the hat's sake.</summary>
    private const float Air = .035f, Aside = .07f;

    /// <summary>The face shrinks no further than this for a hat that is broad, not tall.</summary>
    private const float Least = .68f;

    public static Bust Of(Sitting sitting)
    {
        var eyes = sitting.Measure(static slot => slot == "eyes");
        var face = sitting.Measure(static slot => slot == "face");
        bool isPerson = sitting.Measure(static slot => slot == "torso").Height > 0 && !face.IsEmpty;
        return isPerson ? OfPerson(sitting, eyes, face) : OfCreature(sitting, eyes);
    }

    /// <summary>Where the feet stand on a card, and how large the figure is there.</summary>
    /// <param name="card">Its size.</param>
    /// <param name="chinLine">The share of its height below which only shoulders may be.</param>
    public (float X, float Y, float Scale) Fit(SKSize card, float chinLine)
    {
        float room = card.Height * (chinLine - Air), inner = card.Width * (1 - (2 * Air));
        float scale = MathF.Min(card.Width / Breadth, room / (Chin - Crown.Top));
        scale = MathF.Min(scale, MathF.Max(inner / Crown.Width, Least * card.Width / Breadth));

        float aside = Aside * card.Width / scale, half = inner / 2 / scale;
        float middle = Crown.Width > 2 * half ? Crown.MidX : MathF.Min(MathF.Max(Middle, Crown.Right - half), Crown.Left + half);
        middle = Math.Clamp(middle, Middle - aside, Middle + aside);
        float spare = room - ((Chin - Crown.Top) * scale);
        return ((card.Width / 2) - (middle * scale), (card.Height * Air) + (spare * .65f) - (Crown.Top * scale), scale);
    }

    private static Bust OfPerson(Sitting sitting, SKRect eyes, SKRect face)
    {
        var crown = sitting.Measure(static slot => slot is "face" or "hair" || slot.StartsWith("hat", StringComparison.Ordinal), new SKRect(-Far, -Far, Far, eyes.MidY - 66));
        return new Bust(crown.IsEmpty ? face : crown, eyes.MidX - 3, face.Bottom, 120);
    }

    /// <summary>A creature is mostly face. Wings and tails may leave the card.</summary>
    private static Bust OfCreature(Sitting sitting, SKRect eyes)
    {
        float breadth = MathF.Max(124, eyes.Width * 1.5f);
        var crown = sitting.Measure(static _ => true, new SKRect(eyes.MidX - (breadth * .46f), -Far, eyes.MidX + (breadth * .4f), eyes.Top));
        return new Bust(crown, eyes.MidX - 5, eyes.Bottom + 24, breadth);
    }
}
