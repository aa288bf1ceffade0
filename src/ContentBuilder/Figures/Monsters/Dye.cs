using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Colours that say of which element somebody is, before anybody has looked at the ring below the feet.</summary>
internal static class Dye
{
    private const float Middle = 62;
    private const float Kept = .35f;

    /// <summary>The element's colour, a little lighter or darker as the thing itself is.</summary>
    public static string Of(Element element, string color)
    {
        SKColor.Parse(color).ToHsl(out _, out _, out float own);
        Palette.Of(element).Base.ToHsl(out float hue, out float strength, out float light);
        var dyed = SKColor.FromHsl(hue, strength * .88f, Math.Clamp(light + ((own - Middle) * Kept), 44, 76));
        return $"#{dyed.Red:X2}{dyed.Green:X2}{dyed.Blue:X2}";
    }
}
