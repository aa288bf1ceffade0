using SkiaSharp;

namespace ContentBuilder.Art;

internal static class Palette
{
    public static readonly SKColor Sun = SKColor.Parse("#FFF3B8");
    public static readonly SKColor Ink = SKColor.Parse("#4A2A5E");      // darkest colour allowed: plum, never black
    public static readonly SKColor TextBrown = SKColor.Parse("#6B3F2E");
    public static readonly SKColor White = SKColors.White;

    private static Tone T(string light, string mid, string shade, string deep, string line) =>
        new(SKColor.Parse(light), SKColor.Parse(mid), SKColor.Parse(shade), SKColor.Parse(deep), SKColor.Parse(line));

    // Elements: hand-tuned so that their brightness also differs (yellow > green > blue > red > purple).
    public static readonly Tone Red = T("#FF9A7A", "#FF4D4F", "#E02A4B", "#B01648", "#7E0F3C");
    public static readonly Tone Green = T("#C6F25A", "#5FCB3A", "#2FA345", "#167A4A", "#0E5440");
    public static readonly Tone Blue = T("#8BEBFF", "#2FB0FF", "#1F7FF0", "#2257C8", "#1C3A8E");
    public static readonly Tone Yellow = T("#FFF5A0", "#FFD02E", "#FFA51F", "#E97A12", "#9A4A10");
    public static readonly Tone Purple = T("#E7A8FF", "#B45CF5", "#8A3BDD", "#6426B4", "#431A80");

    public static readonly Tone Cream = T("#FFFDF2", "#FFF3D6", "#F6DDB0", "#E3BE88", "#A8714A");
    public static readonly Tone Wood = T("#F2BE7E", "#D08A4A", "#AE6536", "#87482E", "#5A2E26");
    public static readonly Tone Stone = T("#E4E6F2", "#B4B9D2", "#8C90B4", "#696C96", "#474870");
    public static readonly Tone Steel = T("#FFFFFF", "#C9D8EE", "#93A8D0", "#6B7DB0", "#3F4A80");
    public static readonly Tone Gold = T("#FFF6A8", "#FFCB3C", "#F59B20", "#CF6E16", "#87430F");
    public static readonly Tone Off = T("#EDE8E4", "#D2CAC8", "#B5ABAE", "#9A9096", "#776C76");
    public static readonly Tone Navy = T("#7C8CE0", "#4C5BB4", "#3A4594", "#2C3478", "#20245A");
    public static readonly Tone Snow = T("#FFFFFF", "#FBFCFF", "#DCE6FF", "#B9C8F4", "#7A86C8");

    public static Tone Of(Element e) => e switch
    {
        Element.Red => Red,
        Element.Green => Green,
        Element.Blue => Blue,
        Element.Yellow => Yellow,
        _ => Purple,
    };
}
