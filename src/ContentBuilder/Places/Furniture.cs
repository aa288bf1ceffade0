using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Furniture for people who are 380 units high, as the hosts of the rooms are; the foot is at (0, 0).</summary>
internal static class Furniture
{
    private static readonly Tone Wood = Tone.Of("#B87444"), Dark = Tone.Of("#8A5138"), Iron = Tone.Of("#6E73A0"), Brick = Tone.Of("#C8785E");

    /// <summary>goods X Y SIZE WIDTH ICON ...: a board on the wall with wares.</summary>
    public static void Goods(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float w = p.Number(3, 320) / 2;
        c.Flat(Shape.Box(-w + 6, 14, w * 2 - 6, 22, 6), Palette.Ink.Fade(.36f), 7);
        for (int i = 0; i < p.Flags.Count; i++) c.At(-w + (i + .5f) * w * 2 / p.Flags.Count, -34, .72f, () => IconBook.Paint(c, p.Flags[i]));
        Board(c, w);
    }

    private static void Board(SKCanvas c, float w)
    {
        c.Toy(Shape.Box(-w - 6, 0, w * 2 + 12, 17, 6), Wood with { Base = Wood.Light }, 3, 6);
        foreach (float x in new[] { -w + 28, w - 28 }) c.Toy(Shape.Round(4, (x - 7, 16), (x + 7, 16), (x - 4, 44)), Dark, 2.6f, 4);
    }

    /// <summary>A board full of notes: who seeks help finds it here.</summary>
    public static void Notes(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Box(-104, -190, 208, 170, 9), Wood, 3.6f, 9);
        c.Toy(Shape.Box(-90, -176, 180, 142, 5), Tone.Of("#D8A468"), 2.4f, 7);
        foreach (var (x, y, w, h, turn, pin) in new[] { (-54f, -140f, 52f, 58f, -6f, Palette.Red), (6f, -136f, 46f, 64f, 5f, Palette.Blue), (58f, -144f, 44f, 46f, -4f, Palette.Green), (-48f, -74f, 58f, 44f, 4f, Palette.Yellow), (34f, -76f, 66f, 50f, -3f, Palette.Red) })
            c.At(x, y, 1, () =>
            {
                c.Toy(Shape.Box(-w / 2, -h / 2, w, h, 3), Palette.Cream, 2, 4);
                for (int i = 0; i < 3; i++) c.Line($"M{-w / 2 + 8},{-h / 2 + 17 + i * 11} L{w / 2 - 8 - i * 6},{-h / 2 + 17 + i * 11}", Palette.Cream.Deep, 3.4f);
                c.Toy(Shape.Oval(0, -h / 2 + 5, 5, 5), pin, 1.8f, 2, .6f);
            }, turn);
        c.Toy(Shape.Round(8, (0, -226), (122, -190), (-122, -190)), Palette.Red, 3.4f, 8);
    }

    private static void Mug(SKCanvas c, float x, float y)
    {
        c.Rim(Shape.Oval(x + 18, y - 18, 11, 12), Dark.Line, 9);
        c.Rim(Shape.Oval(x + 18, y - 18, 11, 12), Wood.Base, 4.6f);
        c.Toy(Shape.Round(5, (x - 19, y - 38), (x + 19, y - 38), (x + 16, y + 3), (x - 16, y + 3)), Wood, 2.6f, 7);
        c.Line($"M{x - 17},{y - 12} L{x + 17},{y - 12} M{x - 18},{y - 28} L{x + 18},{y - 28}", Palette.Gold.Base, 4);
        Puffs.Draw(c, Palette.Cream, 1.8f, false, 1, (x - 12, y - 40, 9), (x + 12, y - 40, 9), (x, y - 44, 11));
    }

    private static void Candle(Easel e, float x, float y)
    {
        var c = e.Canvas;
        c.Toy(Shape.Oval(x, y, 17, 6), Palette.Gold, 2.2f, 3);
        c.Toy(Shape.Box(x - 7, y - 34, 14, 34, 4), Palette.Cream, 2.2f, 4);
        using var flame = Shape.Svg($"M{x},{y - 62} C{x + 10},{y - 48} {x + 7},{y - 38} {x},{y - 37} C{x - 7},{y - 38} {x - 9},{y - 48} {x},{y - 62}Z");
        c.Toy(flame, Palette.Yellow, 1.8f, 4);
        e.Glow(x, y - 46, 96, "#FFC060", .85f);
    }

    public static void Candles(Easel e)
    {
        foreach (var (x, y, s) in new[] { (-26f, 0f, 1.1f), (24f, 4f, .9f), (0f, 12f, 1.3f) }) e.Stand(x, y, s, false, 1, static inner => Candle(inner, 0, 0));
    }

    /// <summary>kegs X Y SIZE: five barrels on their side, with taps.</summary>
    public static void Kegs(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Box(-150, -14, 300, 18, 5), Dark, 3, 5);
        foreach (var (x, y) in new[] { (-50f, -150f), (50f, -150f), (-100f, -60f), (0f, -60f), (100f, -60f) })
        {
            c.Toy(Shape.Oval(x, y, 48, 48), Dark, 3.2f, 8);
            c.Toy(Shape.Oval(x, y, 40, 40), Wood, 2.4f, 8);
            c.Inside(Shape.Oval(x, y, 40, 40), () => c.Line($"M{x - 20},{y - 40} l0,80 M{x},{y - 40} l0,80 M{x + 20},{y - 40} l0,80", Wood.Deep.Fade(.6f), 3));
            c.Rim(Shape.Oval(x, y, 44, 44), Palette.Gold.Shade, 5);
            c.Toy(Shape.Limb(x, y + 12, 5, x, y + 28, 5), Palette.Gold, 2.2f);
            c.Toy(Shape.Limb(x - 9, y + 10, 4, x + 9, y + 10, 4), Palette.Gold, 2);
        }
    }

    /// <summary>bottles X Y SIZE WIDTH: a board on the wall with bottles, jars and cups.</summary>
    public static void Bottles(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float w = p.Number(3, 320) / 2;
        string[] colors = ["#FF7A6A", "#5FC8F0", "#8CD45A", "#FFC84A", "#C48AF0", "#F0A868", "#E8F0FF"];
        c.Flat(Shape.Box(-w + 6, 14, w * 2 - 6, 22, 6), Palette.Ink.Fade(.36f), 7);
        for (float x = -w + 22; x < w - 14;)
        {
            var t = Tone.Of(colors[e.Random.Next(colors.Length)]);
            int kind = e.Random.Next(4);
            float half = kind == 1 ? 20 : 14, high = e.Luck(46, 74);
            float at = x + half - 12;
            if (kind == 0) c.Toy(Shape.Svg($"M{at - 14},2 L{at - 14},{-high * .6f} C{at - 14},{-high * .8f} {at - 5},{-high * .78f} {at - 5},{-high - 8} L{at + 5},{-high - 8} C{at + 5},{-high * .78f} {at + 14},{-high * .8f} {at + 14},{-high * .6f} L{at + 14},2Z"), t, 2.4f, 6, .5f);
            else if (kind == 1)
            {
                c.Toy(Shape.Box(at - 19, -44, 38, 46, 9), t, 2.4f, 7, .5f);
                c.Toy(Shape.Box(at - 21, -54, 42, 13, 5), Palette.Wood, 2.2f, 3);
            }
            else if (kind == 2) Mug(c, at, 0);
            else
            {
                c.Toy(Shape.Oval(at, -17, 18, 18), t, 2.4f, 6, .6f);
                c.Toy(Shape.Box(at - 5, -48, 10, 17, 3), t, 2, 3);
                c.Toy(Shape.Box(at - 6, -55, 12, 9, 3), Palette.Wood, 1.8f, 2);
            }
            x += half * 2 + e.Luck(5, 17);
        }
        Board(c, w);
    }

    /// <summary>books X Y SIZE WIDTH HEIGHT: a case full of them.</summary>
    public static void Books(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float w = p.Number(3, 220) / 2, h = p.Number(4, 520);
        Tone[] covers = [Palette.Red, Palette.Blue, Palette.Green, Palette.Yellow, Palette.Purple, Palette.Cream, Tone.Of("#F0855A"), Tone.Of("#4FB8B0")];
        c.Toy(Shape.Box(-w, -h, w * 2, h + 4, 10), Wood, 3.6f, 12);
        int rows = (int)(h / 92);
        float room = (h - 34) / rows;
        for (int row = 0; row < rows; row++)
        {
            float floor = -h + 22 + (row + 1) * room - 10;
            c.Flat(Shape.Box(-w + 13, floor - room + 14, w * 2 - 26, room - 14, 4), Ink.Mix(Dark.Line, Dark.Deep, .3f));
            for (float x = -w + 17; x < w - 34;)
            {
                if (e.Random.Next(9) == 0)
                {
                    c.Toy(Shape.Oval(x + 17, floor - 17, 16, 16), covers[e.Random.Next(covers.Length)], 2.2f, 5, .5f);
                    x += 38;
                    continue;
                }
                float thick = e.Luck(12, 23), tall = (room - 22) * e.Luck(.68f, .98f), lean = e.Random.Next(8) == 0 ? 9 : 0;
                var cover = covers[e.Random.Next(covers.Length)];
                c.At(x + thick / 2, floor, 1, () =>
                {
                    c.Toy(Shape.Box(-thick / 2, -tall, thick, tall, 3), cover, 1.9f, 5);
                    c.Flat(Shape.Box(-thick / 2 + 2.5f, -tall + 9, thick - 5, 4, 1), Palette.Gold.Light);
                    c.Flat(Shape.Box(-thick / 2 + 2.5f, -14, thick - 5, 4, 1), Palette.Gold.Light);
                }, lean);
                x += thick + 2 + lean;
            }
            c.Toy(Shape.Box(-w + 8, floor, w * 2 - 16, 12, 4), Wood with { Base = Wood.Light }, 2.2f, 4);
        }
        c.Toy(Shape.Box(-w - 10, -h - 14, w * 2 + 20, 26, 8), Wood with { Base = Wood.Light }, 3.4f, 7);
    }

    public static void Hearth(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(12, (-150, -300), (150, -300), (160, 6), (-160, 6)), Brick, 3.6f, 18);
        for (int row = 0; row < 8; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -146 + i * 52 + row % 2 * 20;
                if (x < 108) c.Flat(Shape.Box(x, -290 + row * 37, 44, 29, 7), (e.Random.Next(2) == 0 ? Brick.Light : Brick.Deep).Fade(.32f));
            }
        c.Toy(Shape.Round(8, (-86, -620), (86, -620), (120, -326), (-120, -326)), Brick with { Base = Brick.Shade }, 3.4f, 16);
        for (int i = 0; i < 13; i++) c.Flat(Shape.Box(-92 + i * 37 % 130 + i % 3 * 8, -600 + i * 20, 44, 30, 7), (i % 2 == 0 ? Brick.Light : Brick.Deep).Fade(.34f));
        c.Toy(Shape.Box(-178, -332, 356, 36, 10), Wood with { Base = Wood.Light }, 3.6f, 9);
        using (var mouth = Shape.Svg("M-100,6 L-100,-110 C-100,-220 100,-220 100,-110 L100,6Z"))
        {
            c.Rim(mouth, Brick.Line, 13);
            c.Rim(mouth, Palette.Stone.Light, 8);
            c.Fade(mouth, SKColor.Parse("#4A2348"), SKColor.Parse("#B8443C"), SKColor.Parse("#FF9A3C"));
        }
        foreach (float turn in new[] { -9f, 10f }) c.At(0, -14, 1, () => c.Toy(Shape.Limb(-56, 0, 12, 56, 0, 12), Dark, 3), turn);
        Fire(e, 0, -24, 1.1f);
        e.Lamp(0, -60, 270, 30, "#FF9A3C");
    }

    public static void Fire(Easel e, float x, float y, float s) => e.Canvas.At(x, y, s, () =>
    {
        var c = e.Canvas;
        c.Toy(Shape.Svg("M0,-118 C16,-84 52,-72 48,-34 C46,-6 22,4 0,4 C-24,4 -48,-8 -48,-36 C-48,-58 -32,-62 -32,-84 C-18,-78 -14,-68 -14,-58 C-2,-74 -8,-98 0,-118Z"), Tone.Of("#FF7A2E"), 2.6f, 12);
        c.Toy(Shape.Svg("M2,-72 C10,-52 30,-44 28,-22 C26,-4 12,4 0,4 C-14,4 -28,-4 -28,-22 C-26,-36 -16,-36 -14,-50 C-4,-46 0,-58 2,-72Z"), Palette.Yellow, 0, 9);
        c.Flat(Shape.Oval(0, -12, 13, 13), SKColor.Parse("#FFFBE0"), 3);
    });

    /// <summary>hanging X Y SIZE: a lamp from the ceiling; Y is its middle.</summary>
    public static void Hanging(Easel e)
    {
        var c = e.Canvas;
        c.Line("M0,-600 L0,-46", Palette.Ink, 4.4f);
        c.Toy(Shape.Round(6, (-26, -24), (26, -24), (19, 28), (-19, 28)), Palette.Yellow, 3, 8, .7f);
        c.Line("M-9,-24 L-7,28 M9,-24 L7,28", Palette.Navy.Base, 4);
        c.Toy(Shape.Round(6, (0, -56), (36, -22), (-36, -22)), Palette.Navy, 3.2f, 7);
        c.Toy(Shape.Box(-22, 26, 44, 11, 4), Palette.Navy, 2.8f, 3);
        e.Glow(0, 2, 190, "#FFC35A", .85f);
    }

    public static void Chandelier(Easel e)
    {
        var c = e.Canvas;
        c.Line("M0,-400 L0,-90 M0,-90 L-120,0 M0,-90 L120,0", Palette.Ink, 4.4f);
        c.Rim(Shape.Oval(0, 4, 130, 32), Dark.Line, 22);
        c.Rim(Shape.Oval(0, 4, 130, 32), Wood.Base, 15);
        c.Rim(Shape.Oval(0, 0, 130, 32), Wood.Light, 4);
        foreach (var (x, y) in new[] { (-74f, -24f), (74f, -24f), (-130f, 2f), (130f, 2f), (-70f, 30f), (70f, 30f), (0f, 36f) }) e.Stand(x, y, .85f, false, 1, static inner => Candle(inner, 0, 0));
    }

    public static void Drape(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#D8485E");
        c.Toy(Shape.Limb(-64, 0, 7, 64, 0, 7), Palette.Gold, 3);
        using var cloth = Shape.Round(7, (-54, 4), (54, 4), (54, 236), (0, 200), (-54, 236));
        c.At(6, 8, 1, () => c.Flat(cloth, Palette.Ink.Fade(.34f), 7));
        c.Toy(cloth, t, 3.4f, 15);
        c.Inside(cloth, () => c.Line("M-44,0 L-44,240 M44,0 L44,240", Palette.Gold.Base, 6));
        c.At(0, 98, 1.5f, () => Marks.Emboss(c, Marks.Star, t, Palette.Yellow.Light));
    }

    public static void Column(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#B4ACE4");
        c.Toy(Shape.Round(6, (-40, -720), (40, -720), (46, -20), (-46, -20)), t, 3.4f, 22);
        c.Line("M-18,-700 L-20,-40 M4,-700 L4,-40 M24,-700 L26,-40", t.Deep.Fade(.4f), 5);
        c.Toy(Shape.Box(-64, -44, 128, 26, 9), t with { Base = t.Light }, 3.2f, 8);
        c.Toy(Shape.Box(-74, -20, 148, 28, 9), t, 3.2f, 9);
    }

    public static void Potted(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#4FBA58");
        foreach (float turn in new[] { -64f, 64f, -40f, 42f, -18f, 20f, 2f })
            c.At(0, -72, 1, () =>
            {
                c.Toy(Shape.Svg("M0,6 C-28,-30 -26,-86 2,-128 C28,-86 28,-30 0,6Z"), t, 2.8f, 11);
                c.Line("M0,0 Q-3,-60 2,-112", t.Light.Fade(.8f), 3);
            }, turn);
        c.Toy(Shape.Round(12, (-48, -78), (48, -78), (36, 5), (-36, 5)), Tone.Of("#F08A5A"), 3.4f, 13);
        c.Toy(Shape.Box(-55, -90, 110, 24, 9), Tone.Of("#F08A5A"), 3.2f, 7);
    }

    /// <summary>The smith's fire under its hood.</summary>
    public static void Furnace(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(10, (-70, -760), (70, -760), (84, -420), (-84, -420)), Iron, 3.6f, 18);
        c.Toy(Shape.Round(14, (-84, -440), (84, -440), (170, -286), (-170, -286)), Iron with { Base = Iron.Shade }, 3.6f, 18);
        c.Toy(Shape.Round(14, (-168, -290), (168, -290), (180, 6), (-180, 6)), Brick, 3.6f, 20);
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -164 + i * 58 + row % 2 * 22;
                if (x < 122) c.Flat(Shape.Box(x, -280 + row * 41, 50, 33, 8), (e.Random.Next(2) == 0 ? Brick.Light : Brick.Deep).Fade(.34f));
            }
        using (var mouth = Shape.Svg("M-112,-40 L-112,-130 C-112,-250 112,-250 112,-130 L112,-40Z"))
        {
            c.Rim(mouth, Brick.Line, 14);
            c.Rim(mouth, Iron.Light, 8);
            c.Fade(mouth, SKColor.Parse("#7A2A48"), SKColor.Parse("#F0602E"), SKColor.Parse("#FFD060"));
        }
        for (int i = 0; i < 9; i++) c.Toy(Shape.Oval(-92 + i * 23, -46 + i % 2 * 5, 17, 12), i % 2 == 0 ? Tone.Of("#FF8A3C") : Tone.Of("#7A4058"), 2, 4);
        foreach (var (x, s) in new[] { (-50f, .8f), (44f, .9f), (0f, 1.15f) }) Fire(e, x, -52, s);
        e.Lamp(0, -110, 340, 40, "#FF8A3C");
    }

    public static void Anvil(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(10, (-56, -64), (56, -64), (66, 6), (-66, 6)), Dark, 3.4f, 12);
        c.Line("M-60,-30 L60,-30", Iron.Light, 7);
        c.Toy(Shape.Svg("M-112,-152 C-84,-154 -60,-162 -60,-168 L84,-168 L84,-136 C60,-130 40,-124 36,-104 L54,-64 L-44,-64 L-26,-104 C-34,-124 -84,-122 -112,-152Z"), Iron, 3.6f, 14, .35f);
    }

    public static void Chest(Easel e, Phrase p) => e.Canvas.At(0, -58, 1.4f, () => IconBook.Paint(e.Canvas, p.Has("gold") ? "chest_gold" : "chest"));

    /// <summary>globe X Y SIZE: turns with a finger.</summary>
    public static void Globe(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(5, (-40, -10), (40, -10), (52, 4), (-52, 4)), Dark, 3, 5);
        c.Toy(Shape.Limb(0, -60, 8, 0, -8, 9), Dark, 3);
        c.Rim(Shape.Oval(0, -130, 78, 78), Palette.Gold.Line, 13);
        c.Rim(Shape.Oval(0, -130, 78, 78), Palette.Gold.Base, 8);
        using var ball = Shape.Oval(0, -130, 66, 66);
        c.Toy(ball, Tone.Of("#5CC0F0"), 3, 18, .3f);
        c.Inside(ball, () => { foreach (var (x, y, r) in new[] { (-34f, -150f, 26f), (-14f, -128f, 18f), (34f, -104f, 24f), (30f, -166f, 16f) }) c.Toy(Shape.Oval(x, y, r, r * .8f), Palette.Green, 0, 6); });
    }

    public static void Ladder(Easel e)
    {
        var c = e.Canvas;
        c.At(0, 0, 1, () =>
        {
            for (int i = 0; i < 9; i++) c.Toy(Shape.Limb(-32, -40 - i * 56, 5.5f, 32, -40 - i * 56, 5.5f), Wood with { Base = Wood.Light }, 2.6f);
            foreach (float x in new[] { -36f, 36f }) c.Toy(Shape.Limb(x, -540, 7, x, 0, 8), Wood, 3);
        }, 7);
    }
}
