using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>The stats of a hero, as free signs and on round plates.</summary>
internal static class StatIcons
{
    public static readonly (string Name, Tone Tone, string Mark)[] All =
    [
        ("attack", Palette.Red, Marks.Sword),
        ("defense", Palette.Blue, Marks.Shield),
        ("life", Palette.Green, Marks.Heart),
        ("mana", Palette.Blue, Marks.Drop),
        ("critical_chance", Palette.Yellow, Marks.Eye),
        ("critical_damage", Palette.Yellow, Marks.Bolt),
        ("dodge", Palette.Purple, Marks.Wing),
    ];

    public static void Free(SKCanvas c, Tone t, string mark)
    {
        using var sign = Shape.Move(Shape.Svg(mark), 0, 0, 1.85f, 1.85f);
        sign.FillType = SKPathFillType.EvenOdd;
        c.Toy(sign, t, 5.5f, 9);
    }

    public static void OnPlate(SKCanvas c, Tone t, string mark)
    {
        c.Toy(Shape.Oval(0, 0, 43, 43), t, 4.5f, 10);
        using var sign = Shape.Svg(mark);
        c.At(0, 0, 1.2f, () => Marks.Emboss(c, sign, t, SKColors.White));
    }
}
