using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Headgear in head units. A hat may cover the hairline but never the eyes, and ends below y = -112, so that cards need not crop it.
/// What dangles is a piece of its own.
/// </summary>
internal static class Hats
{
    /// <summary>Whether the hair above the rim would show through.</summary>
    public static bool Covers(Hat hat) => hat is Hat.Wizard or Hat.Horns or Hat.Helmet or Hat.Hood or Hat.Toque or Hat.Bandana or Hat.Plume or Hat.FlatCap
        or Hat.FireHelmet or Hat.Kerchief or Hat.RainHood or Hat.Turban or Hat.Straw or Hat.Scholar or Hat.Nightcap
        or Hat.Shako or Hat.LampRoom or Hat.Paper or Hat.Bluebell;

    public static IEnumerable<HatPiece> Pieces(Hat hat, Tone t, Tone accent)
    {
        switch (hat)
        {
            case Hat.Wizard:
                yield return new(c => WizardTip(c, t), new(16, -78), Sway.Tip with { Length = -60 });
                yield return new(c => Wizard(c, t));
                break;
            case Hat.Horns: yield return new(c => Horns(c, t)); break;
            case Hat.Wreath: yield return new(Wreath); break;
            case Hat.Ears:
                yield return new(c => Ear(c, t, -1), new(-30, -50), Sway.Ear with { Length = -50 });
                yield return new(c => Ear(c, t, 1), new(30, -50), Sway.Ear with { Length = -50 });
                break;
            case Hat.Feelers:
                yield return new(c => Feeler(c, t, -1), new(-16, -54), Sway.Ear with { Length = -50 });
                yield return new(c => Feeler(c, t, 1), new(16, -54), Sway.Ear with { Length = -50 });
                break;
            case Hat.Goggles: yield return new(c => Goggles(c, accent)); break;
            case Hat.Helmet:
                yield return new(c => c.Toy(Shape.Svg("M0,-66 C-26,-104 -70,-98 -86,-64 C-92,-40 -84,-22 -72,-10 C-72,-38 -52,-58 -16,-58Z"), accent, 3), new(-6, -64), Sway.Cloth with { Speed = 2.2f });
                yield return new(c => Helmet(c, t));
                break;
            case Hat.Hood:
                yield return new(c => c.Toy(Shape.Svg("M38,-50 C52,-60 66,-84 62,-106 C44,-98 32,-74 33,-52Z"), Palette.Red, 2.4f), new(36, -50), Sway.Ear with { Length = -50 });
                yield return new(c => Hood(c, t));
                break;
            case Hat.Toque: yield return new(c => Toque(c, t, accent)); break;
            case Hat.Crown: yield return new(Crown); break;
            case Hat.Moon:
                yield return new(MoonDisc, IsBehind: true);
                yield return new(MoonBand);
                break;
            case Hat.Bandana:
                yield return new(c => c.Toy(Shape.Svg("M-46,-26 C-64,-40 -84,-36 -94,-20 C-82,-20 -74,-16 -70,-6 C-76,-2 -78,6 -76,14 C-62,10 -48,-4 -44,-20Z"), t, 2.8f), new(-48, -24), Sway.Cloth with { Speed = 2.4f, Length = 40 });
                yield return new(c => Bandana(c, t));
                break;
            case Hat.Scholar:
                yield return new(c => Scholar(c, t));
                yield return new(Tassel, new(-34, -72), Sway.Ear with { Length = 34, Hang = .8f });
                break;
            case Hat.Fungi: yield return new(Fungi); break;
            case Hat.Plume:
                yield return new(c => Feather(c, accent), new(-22, -60), Sway.Ear with { Length = -60, Speed = 2.6f });
                yield return new(c => Bard(c, t));
                break;
            case Hat.FlatCap: yield return new(c => FlatCap(c, t)); break;
            case Hat.FireHelmet: yield return new(c => FireHelmet(c, t)); break;
            case Hat.Kerchief: yield return new(c => Kerchief(c, t)); break;
            case Hat.RainHood: yield return new(c => RainHood(c, t)); break;
            case Hat.Turban: yield return new(c => Turban(c, t)); break;
            case Hat.TopHat: yield return new(c => TopHat(c, t, accent)); break;
            case Hat.Shells: yield return new(Shells); break;
            case Hat.Straw: yield return new(c => Straw(c, accent)); break;
            case Hat.Brush:
                yield return new(c => Brush(c, t), new(0, -54), Sway.Ear with { Length = -60, Speed = 4 });
                yield return new(Visor);
                break;
            case Hat.Nightcap:
                yield return new(c => NightcapTail(c, t), new(20, -70), Sway.Cloth with { Speed = 1.8f, Length = 60 });
                yield return new(c => Nightcap(c, t));
                break;
            case Hat.PillBox: yield return Large(c => Popcorn.PillBox(c, t)); break;
            case Hat.Shako: yield return Large(c => Drums.Shako(c, t)); break;
            case Hat.Muffs: yield return Large(Snow.Muffs); break;
            case Hat.LampRoom: yield return Large(Beacons.Lamp); break;
            case Hat.Paper: yield return Large(Paints.PaperHat); break;
            case Hat.Bun: yield return Large(c => Wool.Bun(c, t)) with { IsBehind = true }; break;
            case Hat.SleepMask: yield return Large(Pillows.Mask); break;
            case Hat.Bluebell: yield return Large(Bells.Flower); break;
            case Hat.Flame: yield return new(CandleFlame, new(2, -58), Sway.Tip with { Length = -40, Speed = 2.2f }); break;
        }
    }

    /// <summary>What no hat can hold down or replace: ears, mushrooms, a comb, a kerchief and a rain brim, by which one knows their owner.</summary>
    public static IEnumerable<HatPiece> Through(Hat usual, Tone t, Tone accent) => usual switch
    {
        Hat.Ears or Hat.Fungi => Pieces(usual, t, accent),
        Hat.Brush => Pieces(usual, t, accent).Take(1),
        Hat.Kerchief => [new(c => TiedKerchief(c, t))],
        Hat.RainHood => [new(c => RainBrim(c, accent))],
        _ => [],
    };

    /// <summary>What the hero wears on the large picture too, with the strong outlines of a small figure.</summary>
    private static HatPiece Large(Action<SKCanvas> paint) => new(c => Studio.Bold(1.6f, () => paint(c)));

    private static void NightcapTail(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M6,-78 C30,-98 66,-92 76,-62 C82,-42 80,-24 74,-8 C66,-6 60,-10 58,-16 C58,-36 50,-52 30,-54Z"), t, 3, 9);
        c.Line("M34,-84 C36,-74 36,-66 34,-56 M62,-78 C56,-72 52,-66 48,-58 M80,-44 C72,-42 66,-40 58,-36", Palette.Cream.Base, 5);
        c.Toy(Shape.Balls(60, 2, 9, 72, -2, 9, 70, 10, 9), Palette.Snow, 2.8f, 5);
    }

    private static void Nightcap(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-50,-34 C-52,-68 -24,-88 10,-86 C40,-84 58,-64 52,-34Z"), t, 3, 11);
        c.Line("M-26,-76 C-30,-62 -32,-50 -32,-38 M4,-86 C2,-70 2,-54 2,-40 M34,-80 C36,-66 36,-52 35,-38", Palette.Cream.Base, 5.4f);
        c.Toy(Shape.Balls(-48, -30, 11, -34, -38, 12, -16, -42, 12, 4, -43, 12, 24, -42, 12, 41, -37, 12, 52, -29, 10), Palette.Snow, 2.8f, 6);
    }

    private static void Brush(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-34,-58 C-44,-76 -36,-96 -16,-92 C-10,-106 12,-108 18,-94 C36,-98 46,-78 36,-58Z"), t, 3, 10);
        c.Line("M-18,-64 L-24,-80 M-2,-66 L-2,-90 M16,-64 L22,-82", t.Deep.Fade(.6f), 3);
        c.Toy(Shape.Box(-28, -64, 60, 12, 5), Palette.Gold, 2.4f);
    }

    private static void Visor(SKCanvas c)
    {
        c.Toy(Shape.Svg("M-50,-20 C-52,-44 -26,-54 3,-54 C32,-54 56,-44 54,-20 C32,-32 -28,-32 -50,-20Z"), Palette.Steel, 3, 7, .3f);
        c.Line("M-26,-40 L-26,-34 M-8,-44 L-8,-37 M12,-44 L12,-37 M31,-40 L31,-34", Palette.Steel.Line, 4);
        foreach (float x in new[] { -48f, 52f }) c.Toy(Shape.Oval(x, -20, 6, 6), Palette.Gold, 2.2f);
    }

    private static void CandleFlame(SKCanvas c)
    {
        c.Halo(2, -84, 62, SKColor.Parse("#FFC24A"), .75f);
        c.Line("M2,-56 C0,-64 4,-70 3,-76", Palette.Ink, 5);
        c.Toy(Shape.Svg("M4,-122 C10,-106 26,-98 24,-80 C22,-66 -16,-66 -18,-80 C-20,-96 2,-102 4,-122Z"), Palette.Yellow with { Shade = SKColor.Parse("#FF8A2A") }, 3, 9);
        c.Flat(Shape.Svg("M4,-100 C8,-92 14,-88 13,-80 C11,-72 -6,-72 -7,-80 C-8,-88 2,-92 4,-100Z"), Palette.Cream.Light);
    }

    private static void WizardTip(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-14,-70 C-6,-92 8,-108 28,-110 C50,-110 66,-94 68,-72 C69,-62 60,-58 56,-66 C52,-78 46,-82 40,-78 C40,-70 40,-66 42,-60Z"), t, 3, 9);
        c.Toy(Shape.Star(62, -60, 10, 5, 5, 3), Palette.Gold, 2.2f);
    }

    private static void Wizard(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-46,-36 C-38,-62 -26,-84 -8,-88 C14,-92 36,-82 46,-36Z"), t, 3, 12);
        c.Line("M-14,-78 C-4,-72 10,-74 18,-82", t.Deep.Fade(.5f), 3);
        c.Toy(Shape.Svg("M-50,-44 C-30,-34 32,-34 51,-44 L47,-58 C28,-48 -26,-48 -45,-58Z"), Palette.Gold, 2.2f);
        c.Toy(Shape.Svg("M-84,-24 C-88,-40 -42,-49 0,-49 C44,-49 88,-42 86,-27 C83,-15 40,-27 2,-27 C-38,-27 -81,-11 -84,-24Z"), t, 3, 7);
        c.Toy(Shape.Star(-16, -66, 8, 4, 5, 2), Palette.Gold, 1.8f);
        c.Toy(Shape.Star(16, -68, 5.5f, 2.8f, 5, 1.5f), Palette.Gold, 1.6f);
    }

    private static void Horns(SKCanvas c, Tone t)
    {
        foreach (int s in new[] { -1, 1 })
            c.At(1, 0, 1, () =>
            {
                using var horn = Shape.Svg("M40,-44 C64,-42 84,-58 84,-88 C72,-76 54,-74 34,-68Z");
                c.Toy(horn, Palette.Cream, 3);
                c.Line("M54,-48 C56,-56 54,-64 50,-70 M66,-54 C68,-60 68,-68 64,-74", Palette.Cream.Deep, 2.4f);
            }, 0, s < 0);
        c.Toy(Shape.Svg("M-52,-16 C-54,-56 -30,-77 2,-77 C36,-77 58,-56 54,-16 C30,-30 -28,-30 -52,-16Z"), t, 3, 11, .4f);
        c.Toy(Shape.Svg("M-7,-76 L11,-76 L12,-34 L-6,-34Z"), Palette.Gold, 2.2f, 4);
        c.Toy(Shape.Svg("M-56,-13 C-59,-24 -54,-31 -48,-33 C-26,-43 28,-43 50,-33 C56,-31 61,-24 58,-13 C32,-28 -30,-28 -56,-13Z"), Palette.Gold, 2.6f);
        foreach (var (x, y) in new[] { (-38f, -26f), (-18f, -32f), (22f, -32f), (41f, -26f) }) c.Toy(Shape.Oval(x, y, 3.2f, 3.2f), Palette.Cream, 1.2f);
    }

    private static void Wreath(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-46f, -26f), (-24f, -46f), (4f, -54f), (32f, -47f), (50f, -26f) })
        {
            c.Toy(Shape.Svg($"M{x - 17},{y + 4} C{x - 9},{y - 13} {x + 9},{y - 13} {x + 17},{y + 4} C{x + 7},{y + 11} {x - 7},{y + 11} {x - 17},{y + 4}Z"), Palette.Green, 2.2f);
            c.Flower(x, y, 10, x is < -40 or 4 or > 40 ? Tone.Of("#FF8FB8") : Palette.Snow);
        }
    }

    private static void Ear(SKCanvas c, Tone t, int side)
    {
        c.Toy(Shape.Round(7, ((side * 51) + 1, -30), ((side * 51) + 1, -94), ((side * 11) + 1, -58)), t, 3);
        c.Flat(Shape.Round(5, ((side * 44) + 1, -46), ((side * 44) + 1, -78), ((side * 25) + 1, -60)), SKColor.Parse("#FFB0D8"));
    }

    private static void Goggles(SKCanvas c, Tone glass)
    {
        c.Line("M-50,-26 C-30,-42 34,-42 51,-26", Palette.Wood.Line, 14);
        c.Line("M-50,-26 C-30,-42 34,-42 51,-26", Palette.Wood.Base, 9);
        foreach (float x in new[] { -16f, 23f })
        {
            c.Toy(Shape.Oval(x, -38, 19, 17), Palette.Gold, 2.8f);
            c.Toy(Shape.Oval(x, -38, 12.5f, 11), Palette.Blue with { Line = glass.Line }, 2, 0, .95f);
        }
    }

    private static void Helmet(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-53,10 C-64,-38 -40,-72 4,-72 C46,-71 64,-38 53,8 C51,16 44,16 43,8 C43,-10 36,-22 24,-27 L-18,-27 C-34,-23 -41,-8 -42,10 C-43,18 -51,18 -53,10Z"), t, 3, 12, .45f);
        c.Toy(Shape.Svg("M-4,-73 L10,-73 L13,-22 C10,-18 -2,-18 -5,-22Z"), Palette.Gold, 2.2f);
        c.Toy(Shape.Oval(-46, -8, 8, 8), Palette.Gold, 2.2f);
        c.Line("M-38,-14 C-34,-24 -28,-28 -18,-30 M44,-12 C40,-24 34,-28 24,-30", t.Light, 2.6f);
    }

    private static void Hood(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-54,24 C-76,-30 -60,-72 -26,-77 C-46,-92 -72,-90 -86,-80 C-70,-106 -16,-106 10,-78 C48,-74 66,-30 54,18 C52,26 45,24 44,14 C44,-10 34,-30 6,-32 C-22,-32 -40,-14 -42,16 C-44,28 -52,30 -54,24Z"), t, 3, 11);
        c.Line("M-47,14 C-46,-20 -24,-37 6,-37 C36,-35 49,-12 49,10", t.Light.Fade(.8f), 3);
        c.Line("M-30,-70 C-40,-58 -50,-40 -52,-20 M-14,-76 C-24,-66 -32,-56 -36,-44", t.Deep.Fade(.4f), 3);
    }

    private static void Toque(SKCanvas c, Tone t, Tone ribbon)
    {
        c.Toy(Shape.Balls(-34, -74, 20, -8, -88, 23, 22, -86, 22, 42, -70, 18, 4, -68, 26), t, 3, 10);
        c.Line("M-18,-60 C-20,-70 -22,-76 -28,-80 M4,-62 C4,-72 6,-80 8,-86 M24,-60 C28,-68 30,-74 36,-78", t.Deep.Fade(.6f), 2.8f);
        c.Toy(Shape.Svg("M-46,-34 C-26,-44 30,-44 48,-34 L46,-58 C26,-66 -24,-66 -44,-58Z"), t, 2.8f, 6);
        c.Line("M-44,-42 C-24,-51 28,-51 46,-42", ribbon.Base, 5);
    }

    private static void Crown(SKCanvas c)
    {
        c.Toy(Shape.Round(4, (-36, -44), (-46, -86), (-21, -67), (2, -98), (25, -67), (50, -86), (40, -44), (2, -38)), Palette.Gold, 3, 8, .3f);
        c.Line("M-35,-50 C-14,-44 18,-44 39,-50", Palette.Gold.Light, 3);
        c.Toy(Shape.Oval(2, -60, 7, 8), Palette.Red, 2, 0, .7f);
        c.Toy(Shape.Oval(-22, -57, 4, 5), Palette.Blue, 1.6f);
        c.Toy(Shape.Oval(25, -57, 4, 5), Palette.Blue, 1.6f);
        foreach (var (x, y) in new[] { (-46f, -87f), (2f, -99f), (50f, -87f) }) c.Toy(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Gold, 2);
    }

    /// <summary>A crescent behind the head, open to the upper right.</summary>
    private static void MoonDisc(SKCanvas c)
    {
        c.Halo(-4, -30, 96, Palette.Sun, .5f);
        using var moon = Shape.Oval(-4, -26, 80, 78).Op(Shape.Oval(22, -46, 66, 64), SKPathOp.Difference);
        c.Toy(moon, Palette.Gold, 3, 9, .3f);
    }

    private static void MoonBand(SKCanvas c)
    {
        c.Line("M-50,-24 C-28,-42 32,-42 52,-24", Palette.Gold.Line, 8.5f);
        c.Line("M-50,-24 C-28,-42 32,-42 52,-24", Palette.Gold.Base, 4.5f);
        using var moon = Shape.Oval(5, -41, 11, 11).Op(Shape.Oval(10, -45, 9, 9), SKPathOp.Difference);
        c.Toy(Shape.Oval(3, -39, 13, 13), Palette.Purple, 2.4f, 0, .6f);
        c.Flat(moon, Palette.Gold.Light);
    }

    private static void Bandana(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-53,-14 C-58,-52 -34,-72 4,-72 C42,-71 60,-46 53,-16 C28,-36 -24,-36 -53,-14Z"), t, 3, 10);
        foreach (var (x, y) in new[] { (-30f, -42f), (-8f, -57f), (10f, -42f), (34f, -47f), (-46f, -24f) }) c.Flat(Shape.Oval(x, y, 4, 4), SKColors.White);
    }

    private static void Scholar(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-47,-28 C-48,-58 -26,-66 2,-66 C32,-66 50,-58 49,-28 C26,-42 -24,-42 -47,-28Z"), t, 3, 8);
        c.Toy(Shape.Round(7, (-66, -64), (-6, -90), (72, -72), (12, -48)), t, 3, 6);
        c.Line("M-52,-64 L-6,-84 L54,-71", t.Light.Fade(.7f), 2.6f);
        c.Toy(Shape.Oval(2, -70, 5, 3.6f), Palette.Gold, 2);
        c.Line("M2,-70 C-12,-72 -24,-72 -34,-72", Palette.Gold.Line, 5);
        c.Line("M2,-70 C-12,-72 -24,-72 -34,-72", Palette.Gold.Base, 2.6f);
    }

    private static void Tassel(SKCanvas c)
    {
        c.Line("M-34,-72 L-35,-46", Palette.Gold.Line, 5);
        c.Line("M-34,-72 L-35,-46", Palette.Gold.Base, 2.6f);
        c.Toy(Shape.Svg("M-40,-46 L-30,-46 L-27,-26 C-32,-22 -39,-22 -44,-26Z"), Palette.Gold, 2.2f);
    }

    private static void Fungi(SKCanvas c)
    {
        foreach (var (x, y, s, turn) in new[] { (-22f, -64f, .9f, -14f), (8f, -74f, 1.25f, 5f), (34f, -60f, .75f, 18f) })
            c.At(x, y, s, () =>
            {
                c.Toy(Shape.Limb(0, 8, 6, 0, -8, 5), Palette.Cream, 2.4f);
                c.Toy(Shape.Svg("M-18,-6 C-18,-22 -8,-28 0,-28 C8,-28 18,-22 18,-6 C10,-2 -10,-2 -18,-6Z"), Palette.Red, 2.6f, 6, .3f);
                c.Flat(Shape.Oval(-7, -15, 3.4f, 3), Palette.Cream.Light);
                c.Flat(Shape.Oval(5, -20, 3, 2.6f), Palette.Cream.Light);
                c.Flat(Shape.Oval(9, -10, 2.6f, 2.2f), Palette.Cream.Light);
            }, turn);
    }

    private static void Feather(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-20,-56 C-50,-60 -80,-84 -84,-108 C-60,-108 -34,-94 -14,-64Z"), t, 2.6f, 7);
        c.Line("M-20,-60 C-40,-70 -60,-86 -74,-100", t.Light.Fade(.9f), 2.4f);
    }

    private static void Bard(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-58,-34 C-78,-60 -36,-84 8,-80 C46,-78 66,-56 54,-36 C30,-47 -30,-47 -58,-34Z"), t, 3, 11);
        c.Toy(Shape.Svg("M-60,-28 C-62,-40 -34,-48 0,-48 C34,-48 62,-42 60,-30 C34,-40 -34,-40 -60,-28Z"), t with { Base = t.Shade, Light = t.Base }, 2.6f, 4);
        c.Toy(Shape.Oval(-24, -52, 6, 6), Palette.Gold, 2, 0, .5f);
    }

    private static void FlatCap(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-54,-24 C-64,-58 -30,-74 6,-72 C44,-70 66,-48 56,-26 C30,-40 -26,-40 -54,-24Z"), t, 3, 10);
        c.Line("M-40,-54 C-18,-66 22,-66 44,-50 M2,-70 C0,-60 0,-50 2,-40", t.Deep.Fade(.45f), 2.6f);
        c.Toy(Shape.Svg("M-4,-36 C22,-42 54,-36 72,-20 C74,-12 62,-14 54,-18 C36,-28 14,-30 -4,-26Z"), t with { Base = t.Shade, Light = t.Base }, 2.8f, 4);
        c.Toy(Shape.Oval(4, -72, 4.6f, 3.6f), t, 2);
    }

    private static void FireHelmet(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-48,-32 C-52,-66 -24,-84 4,-84 C34,-84 56,-66 50,-32Z"), t, 3, 12, .5f);
        c.Toy(Shape.Svg("M-4,-92 C2,-96 10,-96 14,-90 L16,-40 L-6,-40Z"), t, 2.6f, 6);
        c.Toy(Shape.Svg("M-72,-16 C-72,-34 -36,-42 2,-42 C42,-42 74,-36 72,-22 C70,-14 40,-28 4,-28 C-34,-28 -68,-6 -72,-16Z"), t, 3, 6, .3f);
        c.Toy(Shape.Svg("M5,-78 C14,-72 20,-72 25,-73 C26,-54 18,-44 5,-38 C-8,-44 -16,-54 -15,-73 C-10,-72 -4,-72 5,-78Z"), Palette.Gold, 2.4f, 5, .3f);
        c.Flat(Shape.Svg("M5,-68 C12,-60 13,-56 11,-50 C9,-46 1,-46 -1,-50 C-3,-56 2,-58 5,-68Z"), Palette.Red.Base);
    }

    private static void Kerchief(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M44,-66 C54,-84 74,-86 80,-72 C82,-62 68,-56 52,-56 C62,-50 66,-38 56,-34 C46,-32 40,-46 42,-58Z"), t, 2.6f, 6);
        c.Toy(Shape.Svg("M-54,0 C-62,-44 -38,-72 2,-72 C44,-72 62,-46 54,-4 C50,-24 36,-37 4,-37 C-30,-37 -48,-22 -54,0Z"), t, 3, 10);
        foreach (var (x, y) in new[] { (-36f, -38f), (-12f, -54f), (16f, -52f), (40f, -38f), (-47f, -16f) })
            c.Flat(Shape.Svg($"M{x},{y - 5} C{x + 6},{y - 4} {x + 4},{y + 4} {x - 3},{y + 6} C{x - 7},{y + 2} {x - 5},{y - 5} {x},{y - 5}Z"), SKColors.White.Fade(.95f));
    }

    /// <summary>The same kerchief, round whatever else is on the head.</summary>
    private static void TiedKerchief(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-42,-56 C-54,-76 -76,-76 -80,-62 C-80,-52 -62,-48 -46,-50Z"), t, 2.6f, 5);
        c.Toy(Shape.Svg("M-44,-54 C-62,-56 -78,-44 -74,-30 C-62,-28 -48,-38 -40,-48Z"), t, 2.6f, 5);
        c.Toy(Shape.Svg("M-50,-38 C-28,-52 32,-52 53,-38 L50,-60 C30,-74 -24,-74 -46,-60Z"), t, 3, 7);
        foreach (var (x, y) in new[] { (-30f, -55f), (-9f, -60f), (13f, -60f), (35f, -55f) }) c.Flat(Shape.Oval(x, y, 4.6f, 4.6f), SKColors.White.Fade(.95f));
    }

    /// <summary>What keeps the rain off the nose, with a drop that did not make it.</summary>
    private static void RainBrim(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-66,-20 C-68,-44 -32,-54 3,-54 C40,-54 72,-44 69,-22 C50,-37 -46,-37 -66,-20Z"), t, 3, 6, .5f);
        c.Toy(Shape.Svg("M2,-88 C12,-74 18,-68 18,-60 C18,-50 10,-45 2,-45 C-6,-45 -14,-50 -14,-60 C-14,-68 -8,-74 2,-88Z"), Palette.Blue with { Base = Palette.Blue.Light }, 2.8f, 5, .5f);
    }

    private static void RainHood(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-52,34 C-74,-14 -62,-74 2,-78 C64,-76 76,-18 54,30 C50,42 43,36 43,24 C44,-8 34,-30 5,-32 C-24,-32 -42,-10 -42,26 C-42,40 -48,44 -52,34Z"), t, 3, 11, .35f);
        c.Toy(Shape.Svg("M-50,-14 C-46,-42 -20,-50 5,-50 C32,-50 54,-42 58,-18 C60,-10 50,-12 46,-16 C34,-30 -24,-32 -40,-12 C-44,-6 -51,-6 -50,-14Z"), t, 2.6f, 5, .4f);
        c.Line("M4,-74 L5,-52", t.Deep.Fade(.45f), 2.8f);
    }

    private static void Turban(SKCanvas c, Tone t)
    {
        c.Toy(Shape.Svg("M-56,-14 C-72,-50 -40,-84 4,-84 C48,-84 74,-50 58,-16 C32,-38 -28,-38 -56,-14Z"), t, 3, 11);
        c.Line("M-56,-30 C-30,-62 10,-60 30,-40 M-44,-58 C-18,-76 26,-70 52,-38 M56,-34 C40,-54 20,-60 4,-58", t.Deep.Fade(.55f), 3.4f);
        c.Line("M-54,-34 C-30,-66 8,-66 28,-46", t.Light.Fade(.8f), 2.4f);
        c.Toy(Shape.Oval(5, -50, 13, 13), Palette.Gold, 2.6f, 4);
        c.Toy(Clover(5, -50, 5.6f), Palette.Green, 1.6f, 2, .3f);
    }

    public static SKPath Clover(float x, float y, float r) => Shape.Balls(x - (r * .7f), y - (r * .7f), r * .8f, x + (r * .7f), y - (r * .7f), r * .8f, x - (r * .7f), y + (r * .7f), r * .8f, x + (r * .7f), y + (r * .7f), r * .8f);

    private static void TopHat(SKCanvas c, Tone t, Tone ribbon) => c.At(18, -58, 1, () =>
    {
        c.Toy(Shape.Svg("M-22,0 C-24,-18 -26,-30 -28,-40 C-12,-48 14,-48 28,-40 C25,-28 23,-16 22,0Z"), t, 3, 8, .3f);
        c.Toy(Shape.Svg("M-23,-4 C-10,2 12,2 23,-4 L25,-16 C10,-10 -10,-10 -25,-16Z"), ribbon, 2.2f, 3);
        c.Toy(Shape.Svg("M-40,0 C-42,-10 -20,-6 0,-5 C20,-6 42,-10 40,0 C36,12 18,10 0,10 C-18,10 -36,12 -40,0Z"), t, 3, 5);
        c.Toy(Shape.Svg("M-14,-8 C-26,-20 -34,-12 -32,-6 C-30,2 -22,0 -14,-6 C-8,0 0,4 4,-4 C6,-12 -4,-18 -14,-8Z"), ribbon, 2, 3);
    }, 14);

    private static void Shells(SKCanvas c)
    {
        c.Line("M-50,-22 C-28,-44 32,-44 52,-22", Palette.Gold.Line, 8.5f);
        c.Line("M-50,-22 C-28,-44 32,-44 52,-22", Palette.Gold.Base, 4.5f);
        foreach (float x in new[] { -30f, 33f }) c.Toy(Shape.Oval(x, -35, 6, 6), Palette.Snow, 2.2f, 0, .8f);
        c.Toy(Shape.Star(2, -52, 23, 11, 5, 8), Tone.Of("#FF8A6A"), 2.8f, 6);
        foreach (var (x, y) in new[] { (2f, -64f), (-8f, -56f), (12f, -56f), (-4f, -44f), (9f, -44f), (2f, -52f) }) c.Flat(Shape.Oval(x, y, 1.8f, 1.8f), Palette.Cream.Light);
    }

    private static void Straw(SKCanvas c, Tone ribbon)
    {
        var straw = Tone.Of("#F7CF6A");
        c.Toy(Shape.Svg("M-44,-32 C-46,-66 -26,-82 4,-82 C34,-82 50,-66 48,-32Z"), straw, 3, 11);
        c.Line("M-34,-62 C-12,-72 20,-72 40,-60 M-22,-74 C-6,-80 16,-80 30,-72", straw.Deep.Fade(.5f), 2.4f);
        c.Toy(Shape.Svg("M-47,-38 C-26,-30 30,-30 50,-38 L49,-54 C28,-46 -26,-46 -46,-54Z"), ribbon, 2.4f, 5);
        c.Toy(Shape.Svg("M-88,-14 C-92,-34 -46,-44 2,-44 C50,-44 94,-36 90,-18 C86,-6 44,-28 4,-28 C-38,-28 -84,0 -88,-14Z"), straw, 3, 6);
        c.Line("M-76,-20 C-50,-34 -20,-37 4,-37 C36,-37 62,-32 78,-22", straw.Deep.Fade(.5f), 2.4f);
        c.Flower(-30, -42, 9, Palette.Snow);
        c.Toy(Shape.Svg("M56,-32 C62,-44 74,-46 80,-42 C76,-34 66,-28 56,-30Z"), Palette.Green, 2);
    }

    private static void Feeler(SKCanvas c, Tone t, int side)
    {
        c.Scale(side, 1);
        c.Toy(Shape.Svg("M20,-68 C10,-92 30,-112 56,-108 C58,-86 44,-68 20,-68Z"), t, 2.6f, 5);
        c.Line("M15,-52 C18,-72 30,-90 48,-101 M25,-78 L24,-90 M25,-78 L38,-77 M34,-89 L35,-100 M34,-89 L46,-87", t.Line, 2.8f);
    }
}
