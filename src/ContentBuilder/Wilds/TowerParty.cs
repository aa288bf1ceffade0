using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>The sky round the tower while the town has a party: rockets, pennants and lamps from the walls to both edges.</summary>
internal static class TowerParty
{
    /// <summary>The tower stands between them.</summary>
    private const float LeftWall = 236, RightWall = 484;

    public static void Sky(SKCanvas c)
    {
        SnuffersStair.Sky(c);
        var chance = new Random(13);
        foreach (var (x, y, size, element) in new[]
        {
            (112f, 210f, 1.25f, Element.Yellow), (628f, 120f, .9f, Element.Red), (610f, 452f, 1.2f, Element.Blue), (66f, 520f, .8f, Element.Purple), (140f, 800f, 1, Element.Green), (650f, 812f, .9f, Element.Yellow),
        }) c.At(x, y, size, () => Rocket(c, Palette.Of(element)), chance.Next(30));
        for (float y = 40; y < 1280; y += 310)
        {
            ParadeNight.LampString(c, -30, y, LeftWall, y + 50, 44);
            ParadeNight.LampString(c, RightWall, y + 50, 750, y, 44);
            Town.Bunting(c, -20, y + 170, LeftWall, y + 130, 20);
            Town.Bunting(c, RightWall, y + 130, 740, y + 170, 20);
        }

        foreach (var (x, y, size, element) in new[] { (52f, 1010f, 1f, Element.Red), (118f, 1060f, .8f, Element.Yellow), (668f, 1030f, .95f, Element.Green), (604f, 1090f, .8f, Element.Purple), (48f, 356f, .7f, Element.Blue) })
            c.At(x, y, size, () => Balloon(c, Palette.Of(element)), chance.Next(-8, 8));
        for (int i = 0; i < 70; i++)
            c.At(chance.Next(720), chance.Next(1280), .16f + (.12f * chance.NextSingle()), () => Sparkles.Confetti(c, Palette.Of((Element)(i % 5)), i % 3), chance.Next(360));
    }

    private static void Rocket(SKCanvas c, Tone tone)
    {
        const int Rays = 14;
        c.Halo(0, 0, 120, tone.Light, .7f);
        for (int i = 0; i < Rays; i++)
            c.At(0, 0, 1, () =>
            {
                float far = i % 2 == 0 ? 84 : 60;
                c.Line($"M0,-20 L0,{-far}", tone.Light, i % 2 == 0 ? 5 : 4);
                c.Flat(Shape.Oval(0, -far - 6, 5, 5), SKColors.White);
            }, i * 360f / Rays);
    }

    private static void Balloon(SKCanvas c, Tone tone)
    {
        c.Line("M0,40 C-10,66 10,84 0,112", Palette.Cream.Light, 2.4f);
        c.Toy(Shape.Round(2, (-7, 48), (0, 38), (7, 48)), tone, 2.4f);
        c.Toy(Shape.Oval(0, 0, 33, 41), tone, 3, 10, .7f);
    }
}
