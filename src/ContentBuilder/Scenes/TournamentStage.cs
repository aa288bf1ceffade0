using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Where the tournament is held: a theatre's stage, as wide as the whole bracket. The cup waits in its middle.</summary>
internal static class TournamentStage
{
    private const float Strip = 780, Width = 3 * Strip, Height = 1280, Middle = Width / 2, Floor = 1030;
    private static readonly Tone Velvet = new(SKColor.Parse("#A98BF4"), SKColor.Parse("#7A5FDC"), SKColor.Parse("#5F46C0"), SKColor.Parse("#4A349E"), SKColor.Parse("#33246E"));

    /// <summary>Three strips, side by side.</summary>
    public static IEnumerable<Picture> Strips => Enumerable.Range(0, 3).Select(static i => new Picture($"tournament_{i + 1:00}", Strip, Height, c =>
    {
        c.Translate(-i * Strip, 0);
        Paint(c);
    }));

    private static void Paint(SKCanvas c)
    {
        Backdrop(c);
        Boards(c);
        Podium(c);
        Curtains(c);
        var random = new Random(6);
        for (float x = 20; x < Width; x += 62 + random.Next(18)) Guest(c, x, 1238 + random.Next(16), random);
    }

    private static void Backdrop(SKCanvas c)
    {
        using (var cloth = Ink.Down(new SKRect(0, 0, Width, Floor), Velvet.Deep, Velvet.Shade, Velvet.Base, Velvet.Light)) c.DrawRect(0, 0, Width, Floor, cloth);
        for (float x = 30; x < Width; x += 90)
        {
            c.Line($"M{x},0 C{x + 10},300 {x - 10},700 {x},{Floor}", Velvet.Deep.Fade(.3f), 16, 8);
            c.Line($"M{x - 34},0 C{x - 26},300 {x - 42},700 {x - 34},{Floor}", Velvet.Light.Fade(.3f), 10, 6);
        }
        foreach (var (from, to) in new[] { (260f, 420f), (760f, 560f), (Middle, Middle), (1580f, 1780f), (2080f, 1920f) })
        {
            using var beam = Ink.Down(new SKRect(0, 0, Width, Floor), Palette.Sun.Fade(.5f), Palette.Sun.Fade(.26f), Palette.Sun.Fade(.05f));
            beam.BlendMode = SKBlendMode.Screen;
            c.DrawPath(Shape.Round(4, (from - 24, -10), (from + 24, -10), (to + 190, Floor + 40), (to - 190, Floor + 40)), beam);
        }
        using (var glow = Ink.Glow(Middle, 800, 560, Palette.Gold.Base.Fade(.75f), Palette.Red.Light.Fade(.3f), Palette.Red.Light.Fade(0)))
        {
            glow.BlendMode = SKBlendMode.Screen;
            c.DrawCircle(Middle, 800, 560, glow);
        }
        var random = new Random(3);
        for (int i = 0; i < 46; i++)
        {
            float x = random.Next((int)Width), y = 130 + random.Next(840);
            c.Flat(Shape.Star(x, y, 7 + random.Next(8), 4, 5, 2, random.Next(60)), SKColors.White.Fade(.2f));
        }
    }

    private static void Boards(SKCanvas c)
    {
        using (var wood = Ink.Down(new SKRect(0, Floor, Width, Height), Palette.Wood.Light, Palette.Wood.Base, Palette.Wood.Shade)) c.DrawRect(0, Floor, Width, Height - Floor, wood);
        for (float x = -900; x < Width + 900; x += 120) c.Line($"M{Middle + ((x - Middle) * .62f)},{Floor} L{x},{Height}", Palette.Wood.Deep.Fade(.55f), 3.4f);
        c.Flat(Shape.Box(-20, Floor - 6, Width + 40, 26, 6), Palette.Ink.Fade(.35f), 10);
        Panels.Card(c, new SKRect(-20, 1164, Width + 20, 1190), Palette.Gold, 8);
        for (float x = 65; x < Width; x += 130)
        {
            c.Halo(x, 1150, 74, Palette.Sun, .7f);
            c.Toy(Shape.Svg($"M{x - 26},1168 C{x - 26},1132 {x + 26},1132 {x + 26},1168Z"), Palette.Yellow, 3, 5, .4f);
        }
    }

    private static void Podium(SKCanvas c)
    {
        c.Ground(Middle, 1130, 290, .4f);
        c.Toy(Shape.Box(Middle - 230, 1076, 460, 56, 16), Palette.Red, 3.4f, 9);
        c.Toy(Shape.Box(Middle - 152, 1026, 304, 60, 16), Palette.Cream, 3.4f, 9);
        using (var star = Shape.Star(Middle, 1056, 19, 9, 5, 3)) c.Toy(star, Palette.Yellow, 2.6f);
        c.Halo(Middle, 920, 180, Palette.Sun, .9f);
        Brush.WithThinLines(.45f, () => c.At(Middle, 920, 2.5f, () => PlaceIcons.Trophy(c)));
    }

    private static void Curtains(SKCanvas c)
    {
        foreach (bool right in new[] { false, true })
        {
            c.Save();
            if (right) c.Translate(Width, 0);
            c.Scale(right ? -1.3f : 1.3f, 3.7f);
            Curtain.Paint(c, Palette.Red);
            c.Restore();
        }
        for (float x = -65; x < Width; x += 130)
        {
            string hem = $"M{x},66 Q{x + 65},128 {x + 130},66";
            using (var swag = Shape.Svg($"M{x},-10 L{x + 130},-10 L{x + 130},66 Q{x + 65},128 {x},66Z"))
            {
                c.Drop(swag, 6, .35f);
                c.Toy(swag, Palette.Purple, 3, 12);
            }
            c.Line(hem, Palette.Gold.Line, 11);
            c.Line(hem, Palette.Gold.Base, 6);
        }
        for (float x = 65; x < Width; x += 130) c.Toy(Shape.Oval(x, 72, 11, 14), Palette.Gold, 2.8f, 4, .5f);
    }

    /// <summary>Somebody in the first row, seen from behind.</summary>
    private static void Guest(SKCanvas c, float x, float y, Random random)
    {
        string[] clothes = ["#FF6A5A", "#5FA8FF", "#7CCB4A", "#FFC640", "#B47CF0", "#FF9CC6"], hairs = ["#8A4B2A", "#FFC65A", "#5A3446", "#E8552B", "#F4EEFF"];
        var skin = Tone.Skin(random.Next(3) == 0 ? "#C98A5E" : "#FFD3AE");
        if (random.Next(3) == 0)
        {
            foreach (float side in new[] { -1f, 1f }) c.Tube(Shape.Limb(x + (side * 24), y + 40, 7, x + (side * 34), y - 26, 6), skin, 2.4f);
            if (random.Next(2) == 0) c.At(x + 34, y - 30, .8f, () => Town.Flag(c, 0, 0, Palette.Of((Element)random.Next(5)), 1));
        }
        c.Toy(Shape.Round(16, (x - 32, y + 26), (x + 32, y + 26), (x + 38, y + 80), (x - 38, y + 80)), Tone.Of(clothes[random.Next(clothes.Length)]), 2.6f, 7);
        c.Toy(Shape.Oval(x, y + 4, 23, 25), skin, 2.4f, 4);
        c.Toy(Shape.Svg($"M{x - 25},{y + 14} C{x - 32},{y - 32} {x + 32},{y - 32} {x + 25},{y + 14} C{x + 12},{y + 24} {x - 12},{y + 24} {x - 25},{y + 14}Z"), Tone.Of(hairs[random.Next(hairs.Length)]), 2.4f, 6, .2f);
    }
}
