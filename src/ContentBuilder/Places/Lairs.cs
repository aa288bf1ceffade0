using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Where the bosses live: at a chapter's end, and behind its last battle. About 260 units high, with the threshold at (0, 0).</summary>
internal static class Lairs
{
    private static readonly SKColor Dark = SKColor.Parse("#3A2152");

    /// <summary>The Boulder King's quarry: a crown of rocks round a hall.</summary>
    public static void Quarry(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var rock = p.Color("#A7A2CC");
        foreach (var (x, half, high) in new[] { (-112f, 38f, 150f), (112f, 38f, 142f), (-66f, 42f, 214f), (68f, 42f, 206f), (0f, 54f, 258f) })
        {
            Rocks.Block(e, rock, x, 0, half, high, p);
            c.At(x, -high + 4, half / 46, () =>
            {
                c.Toy(Shape.Round(5, (-30, 6), (-34, -26), (-16, -10), (0, -38), (16, -10), (34, -26), (30, 6)), Palette.Gold, 3, 8, .4f);
                c.Toy(Shape.Oval(0, -6, 6, 7), Palette.Red, 1.8f, 0, .7f);
            });
        }
        Mouth(e, "M-44,6 C-52,-58 -32,-96 0,-98 C34,-96 54,-56 46,6Z", rock, "#FFA040");
        foreach (float x in new[] { -14f, 14f }) c.Toy(Shape.Oval(x, -62, 9, 7), Palette.Yellow, 0, 0, .6f);
        Rocks.Block(e, rock, -74, 12, 30, 40, p);
        Rocks.Block(e, rock, 78, 12, 34, 46, p);
        Rocks.Block(e, rock, 52, 18, 18, 22, p);
        foreach (float x in new[] { -52f, 56f }) Torch(e, x, -6);
    }

    /// <summary>Madame Moth's theatre: wings of silk between two old trees.</summary>
    public static void Theatre(Easel e)
    {
        var c = e.Canvas;
        var (silk, rose) = (Tone.Of("#C9A4F2"), Tone.Of("#F07FB4"));
        e.Glow(0, -170, 210, "#FFD2F0", .55f);
        foreach (float side in new[] { -1f, 1f })
            c.At(0, -96, 1, () =>
            {
                using var low = Shape.Svg("M6,10 C60,10 116,36 108,76 C100,104 40,100 10,56Z");
                c.Toy(low, rose, 3, 14);
                using var wing = Shape.Svg("M4,20 C20,-60 80,-130 148,-120 C164,-60 130,10 60,28 C36,34 16,34 4,20Z");
                c.Toy(wing, silk, 3.2f, 18);
                c.Inside(wing, () =>
                {
                    c.Line("M4,16 C50,-20 100,-70 146,-116 M8,22 C60,10 110,-10 150,-50", silk.Deep.Fade(.5f), 3.4f);
                    c.Toy(Shape.Oval(98, -62, 25, 27), Palette.Yellow, 0, 6);
                    c.Toy(Shape.Oval(98, -62, 13, 15), Tone.Of("#6A3AA8"), 0, 4);
                    c.Rim(wing, Palette.Gold.Base.Fade(.9f), 9);
                });
            }, 0, side < 0);
        foreach (var (x, y, color) in new[] { (-126f, -54f, "#FFD02E"), (126f, -54f, "#FFD02E"), (-92f, -24f, "#FF9A7A"), (92f, -24f, "#8BEBFF") }) Trees.Lantern(e, x, y, color);
        using var tent = Shape.Svg("M0,-178 C14,-120 52,-70 70,4 C40,12 -40,12 -70,4 C-52,-70 -14,-120 0,-178Z");
        c.Toy(tent, Tone.Of("#7C58CC"), 3.2f, 15);
        c.Inside(tent, () => { foreach (float x in new[] { -46f, 0f, 46f }) c.Flat(Shape.Svg($"M0,-180 L{x - 11},14 L{x + 11},14Z"), Palette.Cream.Base.Fade(.85f)); });
        Mouth(e, "M-26,8 C-24,-34 -12,-62 0,-72 C12,-62 24,-34 26,8Z", Tone.Of("#7C58CC"), "#FFC070");
        c.Line("M-3,-178 C-10,-206 -26,-212 -34,-204 M3,-178 C10,-206 26,-212 34,-204", Tone.Of("#7C58CC").Line, 5);
        foreach (float x in new[] { -34f, 34f }) { c.Toy(Shape.Oval(x, -204, 7, 7), Palette.Gold, 2); e.Glow(x, -204, 34, "#FFE08A"); }
    }

    /// <summary>The Clockwork Toad's gate: a brass face whose mouth is the way in.</summary>
    public static void Clockgate(Easel e)
    {
        var c = e.Canvas;
        var (brass, copper) = (Tone.Of("#E9A93E"), Tone.Of("#D87C48"));
        Works.Cog(c, -118, -78, 62, copper, 12);
        Works.Cog(c, 120, -96, 56, Tone.Of("#8890B8"), 11);
        Works.Cog(c, 96, -24, 36, brass, 9);
        foreach (float x in new[] { -58f, 58f })
        {
            c.Toy(Shape.Oval(x, -196, 40, 40), copper, 3.2f, 10);
            c.Toy(Shape.Oval(x, -196, 27, 27), Palette.Cream, 2.6f, 5, .5f);
            c.Toy(Shape.Oval(x + (x < 0 ? 5 : -5), -192, 12, 15), Tone.Of("#7A3A60"), 0, 4, .6f);
            e.Glow(x, -196, 66, "#FFE9A0", .7f);
        }
        using (var head = Shape.Svg("M-122,6 C-136,-80 -112,-186 0,-188 C112,-186 136,-80 122,6 C80,16 -80,16 -122,6Z")) c.Toy(head, brass, 3.6f, 24, .12f);
        c.Toy(Shape.Oval(0, -132, 42, 42), Palette.Cream, 3, 7);
        for (int i = 0; i < 12; i++) c.At(0, -132, 1, () => c.Toy(Shape.Box(-2, -37, 4, i % 3 == 0 ? 10 : 6, 1.5f), Palette.Wood, 0, 1), i * 30);
        c.Line("M0,-132 L0,-160 M0,-132 L18,-122", Dark, 5);
        c.Toy(Shape.Oval(0, -132, 5, 5), Palette.Red, 1.5f);
        Mouth(e, "M-86,8 C-92,-34 -74,-74 0,-76 C74,-74 92,-34 86,8Z", brass, "#FF8A3C");
        for (int i = -3; i < 4; i++) c.Toy(Shape.Round(2, (i * 22 - 9, -74 + MathF.Abs(i) * 4), (i * 22 + 9, -74 + MathF.Abs(i) * 4), (i * 22, -52 + MathF.Abs(i) * 4)), Palette.Cream, 2, 3);
        foreach (var (x, y) in new[] { (-108f, -40f), (108f, -40f), (-96f, -104f), (96f, -104f), (-64f, -152f), (64f, -152f) }) c.Toy(Shape.Oval(x, y, 6, 6), copper, 1.8f, 2);
        Works.Steam(e, -104, -180, .9f);
        Works.Steam(e, 108, -176, .8f);
    }

    /// <summary>Captain Gloomfin's wreck, with the diving bell in its side.</summary>
    public static void Wreck(Easel e)
    {
        var c = e.Canvas;
        var (hull, sail) = (Tone.Of("#8C6A6E"), Tone.Of("#6FA6B8"));
        c.At(-20, 0, 1, () =>
        {
            foreach (var (x, top) in new[] { (-56f, -244f), (42f, -204f) }) c.Toy(Shape.Limb(x, top, 5, x + 4, -40, 8), hull, 2.6f);
            c.Toy(Shape.Svg("M-118,-206 L2,-214 C12,-180 4,-150 10,-116 L-18,-132 L-42,-112 L-70,-130 L-112,-110 C-104,-150 -112,-180 -118,-206Z"), sail, 3, 14);
            c.Toy(Shape.Svg("M6,-184 L88,-176 C92,-150 86,-130 90,-104 L62,-116 L40,-100 L10,-112Z"), sail, 2.8f, 12);
            c.Toy(Shape.Oval(-54, -164, 19, 17), Palette.Cream, 2, 4);
            foreach (float x in new[] { -61f, -47f }) c.Flat(Shape.Oval(x, -165, 4.6f, 5.6f), Dark);
            using var ship = Shape.Svg("M-156,-96 C-110,-66 60,-66 120,-100 L152,-134 C156,-70 128,-8 92,8 L-96,8 C-130,-10 -150,-50 -156,-96Z");
            c.Toy(ship, hull, 3.4f, 18);
            c.Inside(ship, () =>
            {
                c.Line("M-160,-66 C-100,-38 60,-38 150,-82 M-150,-38 C-90,-12 60,-14 140,-50 M-130,-12 L130,-16", hull.Deep.Fade(.7f), 4);
                c.Line("M-160,-90 C-110,-60 60,-60 122,-94", Palette.Gold.Base, 8);
            });
            foreach (float x in new[] { -104f, -66f }) { c.Toy(Shape.Oval(x, -40, 12, 12), Palette.Gold, 2.4f, 3); c.Flat(Shape.Oval(x, -40, 7, 7), SKColor.Parse("#FFE08A")); e.Glow(x, -40, 40, "#FFD27A"); }
        });
        using (var bell = Shape.Svg("M-10,8 C-16,-96 14,-128 54,-128 C94,-128 122,-96 116,8Z")) c.Toy(bell, Tone.Of("#E0A048"), 3.4f, 18, .2f);
        c.Toy(Shape.Box(28, -146, 50, 22, 8), Palette.Gold, 2.8f, 5);
        c.Toy(Shape.Oval(53, -84, 25, 25), Palette.Gold, 3, 5);
        c.Toy(Shape.Oval(53, -84, 17, 17), Tone.Of("#7CE6F0"), 2, 5, .7f);
        e.Glow(53, -84, 70, "#8FF4FF", .9f);
        Mouth(e, "M28,8 C26,-24 38,-46 54,-46 C70,-46 82,-24 80,8Z", Palette.Gold, "#6CE0F0");
        c.Flat(Shape.Oval(0, 10, 168, 9), SKColors.White.Fade(.75f), 2);
    }

    /// <summary>A pass that yawns: the wind of the snowfields lives behind these teeth.</summary>
    public static void Yawn(Easel e)
    {
        var c = e.Canvas;
        var ice = Tone.Of("#9CCBFA");
        foreach (var (x, half, high) in new[] { (-128f, 44f, 176f), (128f, 44f, 168f), (-70f, 56f, 232f), (74f, 54f, 220f), (0f, 70f, 250f) }) Rocks.Block(e, ice, x, 0, half, high, new Phrase("", 0, "rock snow"));
        e.Glow(0, -60, 150, "#B8F0FF", .6f);
        Mouth(e, "M-78,10 C-92,-70 -58,-142 0,-144 C60,-142 94,-70 80,10Z", ice, "#8FE4FF");
        foreach (var (x, high) in new[] { (-58f, 34f), (-38f, 52f), (-14f, 38f), (10f, 58f), (32f, 42f), (54f, 36f) })
        {
            float y = -138 + x * x * .011f;
            c.Toy(Shape.Round(2, (x - 10, y), (x + 10, y), (x + 1, y + high)), Palette.Snow, 2.2f, 5);
        }
        foreach (float x in new[] { -52f, 52f })
        {
            c.Line($"M{x - 24},-172 Q{x},-154 {x + 24},-172", Tone.Of("#4A68C0").Base, 8);
            c.Line($"M{x - 20},-164 l-6,10 M{x},-158 l0,12 M{x + 20},-164 l6,10", Tone.Of("#4A68C0").Base, 5);
        }
    }

    /// <summary>Old Hush's house: a nightcap for a roof, and one window that must not see the Lantern.</summary>
    public static void Nightcap(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var (wall, cap) = (Tone.Of("#8C84D0"), Tone.Of("#5468D8"));
        using (var house = Shape.Svg("M-74,6 C-62,-60 -82,-120 -66,-166 L70,-172 C84,-120 62,-60 80,6 C40,14 -40,14 -74,6Z"))
        {
            c.Toy(house, wall, 3.6f, 20);
            c.Inside(house, () => c.Line("M-74,-40 L-50,-42 M30,-66 L58,-68 M-60,-92 L-38,-94 M34,-24 L62,-26 M-66,-142 L-48,-144", wall.Deep.Fade(.7f), 6));
        }
        using (var roof = Shape.Svg("M-96,-160 C-90,-214 -50,-258 -4,-282 C40,-306 96,-296 128,-236 C100,-258 84,-244 84,-220 C84,-196 94,-176 98,-162 C40,-148 -40,-146 -96,-160Z"))
        {
            c.Toy(roof, cap, 3.8f, 20);
            c.Inside(roof, () => { for (int i = 0; i < 4; i++) c.Line($"M-110,{-186 - i * 30} C-40,{-170 - i * 30} 40,{-176 - i * 30} 130,{-196 - i * 30}", Palette.Cream.Base.Fade(.7f), 9); });
        }
        c.Toy(Shape.Box(-106, -174, 214, 27, 13), Palette.Cream, 3.2f, 8);
        Puffs.Draw(c, Palette.Cream, 2.4f, true, 3, (130, -226, 17), (120, -216, 13), (138, -214, 13));
        using (var window = Shape.Svg("M-32,-66 L-32,-110 C-32,-142 32,-142 32,-110 L32,-66Z"))
        {
            c.Rim(window, Palette.Gold.Line, 15);
            c.Rim(window, Palette.Gold.Base, 9);
            c.Flat(window, SKColor.Parse(p.Has("dark") ? "#4A4890" : "#FFDC7A"));
            c.Inside(window, () =>
            {
                c.Toy(Shape.Svg("M-40,-150 L-2,-150 C-8,-110 -6,-90 -14,-60 L-40,-60Z"), Palette.Red, 2, 8);
                c.Toy(Shape.Svg("M40,-150 L8,-150 C12,-110 8,-90 16,-60 L40,-60Z"), Palette.Red, 2, 8);
            });
            if (!p.Has("dark")) e.Glow(2, -104, 100, "#FFD060", .9f);
        }
        Town.Door(c, 0, 8, 44, 56);
        foreach (var (x, s) in new[] { (-98f, 1f), (100f, .9f), (-122f, .7f) })
            c.At(x, 6, s, () =>
            {
                c.Toy(Shape.Oval(0, 0, 20, 8), Palette.Gold, 2.4f, 3);
                c.Toy(Shape.Box(-9, -50, 18, 51, 5), Palette.Cream, 2.4f, 5);
                c.Line("M0,-50 L0,-57", Palette.Ink, 2.6f);
                c.Line("M0,-62 C-6,-70 6,-76 0,-86 C-5,-92 3,-98 0,-104", SKColors.White.Fade(.6f), 3.4f, .8f);
            });
        foreach (var (x, y, s) in new[] { (150f, -262f, 1f), (172f, -296f, 1.35f), (200f, -338f, 1.8f) }) c.Line($"M{x},{y} l{12 * s},0 l{-12 * s},{13 * s} l{12 * s},0", SKColors.White, 4 * s);
    }

    private static void Mouth(Easel e, string outline, Tone frame, string light)
    {
        using var mouth = Shape.Svg(outline);
        var b = mouth.Bounds;
        e.Canvas.Rim(mouth, frame.Line, 9);
        e.Canvas.Rim(mouth, frame.Light, 5);
        e.Canvas.Fade(mouth, Dark, Ink.Mix(Dark, SKColor.Parse(light), .45f), SKColor.Parse(light));
        e.Glow(b.MidX, b.Bottom - 14, b.Width * .95f, light, .75f);
    }

    private static void Torch(Easel e, float x, float y)
    {
        e.Canvas.Toy(Shape.Limb(x, y - 44, 5, x, y + 4, 4), Palette.Wood, 2.4f);
        using var flame = Shape.Svg($"M{x},{y - 84} C{x + 16},{y - 66} {x + 13},{y - 46} {x},{y - 44} C{x - 13},{y - 46} {x - 14},{y - 62} {x},{y - 84}Z");
        e.Canvas.Toy(flame, Tone.Of("#FFA23A"), 2, 5);
        e.Glow(x, y - 60, 70, "#FFB04A", .9f);
    }
}
