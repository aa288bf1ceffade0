using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Equipment: a weapon, an armour and an accessory for each class, each in three looks of rising worth, and what improves them.</summary>
internal static class GearIcons
{
    private static readonly Tone Leather = Tone.Of("#B8743E"), Mint = Tone.Of("#3CCFB4");

    private static readonly (string Name, Action<SKCanvas, GearWorth> Paint)[] Worn =
    [
        ("weapon_attacker", Sword), ("weapon_defender", Mace), ("weapon_puzzler", Staff), ("weapon_supporter", Wand),
        ("armor_attacker", Jacket), ("armor_defender", Plate), ("armor_puzzler", static (c, w) => Robe(c, w, Palette.Purple)), ("armor_supporter", static (c, w) => Robe(c, w, Palette.Green)),
        ("acc_attacker", Gauntlet), ("acc_defender", Belt), ("acc_puzzler", Ring), ("acc_supporter", Amulet),
    ];

    public static readonly Icon[] All =
    [
        .. GearWorth.All.SelectMany(static worth => Worn.Select(gear => new Icon(gear.Name + worth.Ending, c => worth.Shine(c, canvas => gear.Paint(canvas, worth))))),
        new("bow", Bow),
        new("shield", Shield),
        new("helmet", Helmet),
        new("boots", Boots),
        new("ore", Ore),
        new("ingot", Ingot),
        new("anvil", Anvil),
        new("whetstone", c => Crystals(c, Mint)),
        new("passive_stone", c => Crystals(c, Palette.Purple)),
    ];

    private static void Sword(SKCanvas c, GearWorth w) => c.At(0, 0, 1, () =>
    {
        if (w.IsRoyal) GearWorth.Wings(c, 0, 14, .92f, -8);
        float half = w.IsRoyal ? 15 : w.IsPlain ? 10 : 12;
        using (var blade = Shape.Round(w.IsPlain ? 9 : 6, (-half + 1, 14), (-half, -38), (0, w.IsPlain ? -46 : -56), (half, -38), (half - 1, 14))) c.Toy(blade, w.IsRoyal ? Palette.Snow with { Line = Palette.Gold.Line, Shade = Palette.Blue.Light } : w.Metal, 4.5f, 7);
        c.Line("M0,6 L0,-36", w.IsRoyal ? Palette.Blue.Base : w.Metal.Shade, w.IsRoyal ? 6 : 4);
        c.Toy(Shape.Limb(0, 22, 5.5f, 0, 42, 5.5f), w.Grip, 4);
        if (w.IsPlain) c.Line("M-5,28 L5,32 M-5,36 L5,40", w.Trim.Base, 3.4f);
        c.Toy(Shape.Box(-27, 10, 54, w.IsPlain ? 11 : 14, w.IsPlain ? 4 : 7), w.IsPlain ? w.Grip : w.Trim, 4, 5);
        if (!w.IsPlain) c.Toy(Shape.Oval(0, 47, 8, 8), Palette.Red, 3.6f, 0, .6f);
        if (w.IsRoyal) c.Toy(Shape.Regular(0, 16, 11, 4, 3), Palette.Red, 3.4f, 0, .8f);
    }, 42);

    private static void Mace(SKCanvas c, GearWorth w) => c.At(-3, 4, .92f, () =>
    {
        c.Toy(Shape.Limb(0, -4, 6, 0, 46, 7), w.Grip, 4.5f);
        if (w.IsPlain)
        {
            c.Toy(Shape.Limb(0, -36, 20, 0, -2, 11), w.Metal, 4.5f, 9);
            foreach (var (x, y) in new[] { (-10f, -38f), (9f, -31f), (-6f, -17f) }) c.Toy(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Stone, 2.6f);
            c.Line("M-8,24 L8,29 M-8,32 L8,37", w.Trim.Base, 3.6f);
            return;
        }
        if (w.IsRoyal) GearWorth.Wings(c, 0, -2, 1.05f, -14);
        using (var spikes = Shape.Star(0, -22, w.IsRoyal ? 40 : 36, 24, w.IsRoyal ? 10 : 8, w.IsRoyal ? 3 : 5)) c.Toy(spikes, w.Metal, 4.5f, 8);
        c.Toy(Shape.Oval(0, -22, 20, 20), Palette.Blue, 3.6f, 8, .7f);
        if (w.IsRoyal) c.Toy(Shape.Star(0, -22, 15, 7.5f, 5, 3), Palette.Snow, 2.6f);
        c.Toy(Shape.Box(-11, 4, 22, 10, 5), w.Trim, 3.4f);
    }, 38);

    private static void Staff(SKCanvas c, GearWorth w) => c.At(-3, 3, .88f, () =>
    {
        c.Toy(Shape.Limb(0, -14, 5.5f, 0, 52, 5.5f), w.IsRoyal ? w.Grip : Palette.Wood, 4.5f);
        if (w.IsRoyal) GearWorth.Wings(c, 0, -6, .95f, -10);
        using (var hook = Shape.Svg("M-7,-8 C-34,-22 -30,-58 2,-60 C34,-58 34,-28 9,-18 C22,-34 16,-48 2,-48 C-13,-48 -15,-30 -2,-18 L7,-8Z")) c.Toy(hook, w.IsPlain ? Palette.Wood : w.Trim, 4.2f);
        if (w.IsPlain)
        {
            c.Line("M-8,-6 L8,-1 M-8,2 L8,7", w.Trim.Base, 4);
            return;
        }
        if (w.IsRoyal) c.Toy(Shape.Star(1, -35, 23, 11, 5, 4), Palette.Purple, 4, 6, .7f);
        else c.Toy(Shape.Oval(1, -34, 13, 13), Palette.Purple, 3.6f, 0, .95f);
    }, 30);

    private static void Wand(SKCanvas c, GearWorth w) => c.At(-5, w.IsRoyal ? 5 : 2, w.IsRoyal ? .76f : .9f, () =>
    {
        c.Toy(Shape.Limb(0, -8, 4.6f, 0, 50, 6), w.IsPlain ? Palette.Wood : Palette.Snow with { Line = Palette.Green.Line }, 4.5f);
        if (w.IsRoyal) GearWorth.Wings(c, 0, -24, 1.16f, -4);
        c.Toy(Shape.Box(-11, -2, 22, 11, 5), w.Trim, 3.6f);
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, w.IsPlain ? 1.1f : 1.35f, w.IsPlain ? 1.05f : 1.3f, 0, w.IsPlain ? -22 : -28)) c.Toy(heart, w.IsPlain ? w.Metal : Palette.Green, 4.5f, 10, w.IsPlain ? 0 : .5f);
        if (!w.IsRoyal) return;
        using var crown = Shape.Move(Shape.Svg(Marks.Crown), 0, 0, .8f, .74f, 0, -55);
        c.Toy(crown, Palette.Gold, 3.8f, 4);
    }, 34);

    private static void Jacket(SKCanvas c, GearWorth w)
    {
        var cloth = w.Dyed(Palette.Red);
        if (w.IsRoyal)
        {
            using var cape = Shape.Svg("M-30,-34 L30,-34 C40,-8 46,22 50,44 C20,52 -20,52 -50,44 C-46,22 -40,-8 -30,-34Z");
            c.Toy(cape, Palette.Purple, 4.5f, 8);
        }
        using (var coat = Shape.Svg("M-18,-42 L18,-42 L44,-22 L34,4 L26,0 L28,42 L-28,42 L-26,0 L-34,4 L-44,-22Z")) c.Toy(coat, cloth, 4.5f, 9);
        c.Toy(Shape.Round(3, (-13, -42), (13, -42), (4, -12), (-4, -12)), Palette.Cream, 3, 4);
        c.Line("M0,-10 L0,40", cloth.Deep, 3.6f);
        if (w.IsPlain)
        {
            c.Toy(Shape.Box(6, 22, 14, 13, 3), Palette.Blue, 2.8f, 3);
            c.Line("M-28,14 C-10,19 10,19 28,14", w.Grip.Line, 9);
            c.Line("M-28,14 C-10,19 10,19 28,14", w.Trim.Light, 4.4f);
            return;
        }
        c.Toy(Shape.Box(-29, 12, 58, 12, 4), w.Grip, 3.4f, 4);
        c.Toy(Shape.Box(-9, 9, 18, 18, 5), w.Trim, 3.2f, 4);
        if (!w.IsRoyal) return;
        foreach (float x in new[] { -34f, 34f }) c.Toy(Shape.Oval(x, -23, 15, 11), Palette.Gold, 4, 6, .4f);
        c.Line("M-13,-40 L-4,-8 M13,-40 L4,-8", Palette.Gold.Base, 4.4f);
        foreach (float y in new[] { -3f, 34f }) c.Toy(Shape.Oval(0, y, 4.6f, 4.6f), Palette.Gold, 2.6f);
    }

    private static void Plate(SKCanvas c, GearWorth w) => c.At(0, 0, .92f, () =>
    {
        if (w.IsRoyal) GearWorth.Wings(c, 0, -22, 1.24f, -6);
        using (var plate = Shape.Svg("M-24,-40 C-10,-30 10,-30 24,-40 C40,-34 40,-6 32,14 C26,32 14,42 0,46 C-14,42 -26,32 -32,14 C-40,-6 -40,-34 -24,-40Z")) c.Toy(plate, w.Metal, 4.5f, 11, w.IsPlain ? 0 : .4f);
        if (w.IsPlain)
        {
            c.Line("M-12,-32 L-12,38 M12,-32 L12,38", w.Metal.Deep, 4);
            c.Line("M-35,-8 C-12,0 12,0 35,-8 M-28,20 C-10,27 10,27 28,20", w.Grip.Line, 10.5f);
            c.Line("M-35,-8 C-12,0 12,0 35,-8 M-28,20 C-10,27 10,27 28,20", w.Trim.Base, 5);
            return;
        }
        c.Line("M-28,8 C-10,18 10,18 28,8 M0,-30 L0,42", w.Metal.Shade, 4);
        foreach (float x in new[] { -36f, 36f }) c.Toy(Shape.Oval(x, -26, 15, 15), w.Metal, 4.2f, 6, .4f);
        using var star = Shape.Star(0, -6, w.IsRoyal ? 23 : 16, w.IsRoyal ? 11.5f : 8, 5, 3);
        c.Toy(star, w.IsRoyal ? Palette.Blue : Palette.Gold, 3.4f, 0, w.IsRoyal ? .6f : 0);
    });

    private static void Robe(SKCanvas c, GearWorth w, Tone dye)
    {
        var t = w.Dyed(dye);
        using (var robe = Shape.Svg("M-16,-44 L16,-44 C26,-38 40,-18 48,0 L34,12 L26,2 C28,18 34,32 36,42 C12,48 -12,48 -36,42 C-34,32 -28,18 -26,2 L-34,12 L-48,0 C-40,-18 -26,-38 -16,-44Z")) c.Toy(robe, t, 4.5f, 10);
        if (w.IsPlain)
        {
            c.Line("M-12,-42 C-6,-24 6,-24 12,-42", t.Line, 4);
            c.Toy(Shape.Box(-23, 18, 16, 15, 3), dye, 2.8f, 3);
            c.Line("M-24,4 C-8,10 8,10 24,4 M4,8 L8,24", w.Grip.Line, 8);
            c.Line("M-24,4 C-8,10 8,10 24,4 M4,8 L8,24", w.Trim.Light, 4);
            return;
        }
        if (w.IsRoyal)
        {
            using var front = Shape.Round(3, (-9, -26), (9, -26), (15, 43), (-15, 43));
            c.Toy(front, Palette.Snow with { Line = t.Line }, 3, 6);
            foreach (var (x, y) in new[] { (-41f, 3f), (41f, 3f) }) c.At(x, y, 1, () => c.Toy(Shape.Box(-11, -5, 22, 10, 4), Palette.Gold, 3.4f, 3), x < 0 ? 40 : -40);
            using var collar = Shape.Svg("M-20,-46 C-8,-38 8,-38 20,-46 L30,-30 C14,-14 -14,-14 -30,-30Z");
            c.Toy(collar, Palette.Gold, 4, 6, .3f);
            c.Toy(Shape.Regular(0, -25, 9, 4, 2), dye == Palette.Green ? Palette.Red : Palette.Blue, 3, 0, .8f);
        }
        else
        {
            c.Line("M-12,-42 C-6,-24 6,-24 12,-42", Palette.Gold.Line, 9);
            c.Line("M-12,-42 C-6,-24 6,-24 12,-42", Palette.Gold.Base, 5);
        }
        c.Line("M-32,38 C-10,43 10,43 32,38", Palette.Gold.Base, w.IsRoyal ? 7 : 5);
        c.Line("M-24,4 C-8,10 8,10 24,4", t.Line, 8);
        c.Line("M-24,4 C-8,10 8,10 24,4", w.IsRoyal ? Palette.Gold.Base : Palette.Cream.Base, 4.4f);
        using var star = Shape.Star(0, 25, w.IsRoyal ? 12 : 10, w.IsRoyal ? 6 : 5, 5, 2);
        c.Toy(star, Palette.Yellow, 2.4f);
    }

    private static void Gauntlet(SKCanvas c, GearWorth w) => c.At(0, 0, 1, () =>
    {
        var hide = w.IsPlain ? w.Trim : w.IsRoyal ? w.Metal : w.Grip;
        if (w.IsRoyal) GearWorth.Wings(c, 0, 18, 1.12f, -30);
        c.Toy(Shape.Limb(-21, -4, 9, -30, 12, 8.5f), hide, 4.5f);
        using (var hand = Shape.Svg("M-22,10 L-22,-26 C-22,-36 -10,-36 -9,-28 C-8,-40 6,-40 7,-29 C10,-38 21,-36 22,-26 L22,10Z")) c.Toy(hand, hide, 4.5f, 8);
        c.Line("M-8,-26 L-8,-10 M7,-26 L7,-10", hide.Deep, 3.6f);
        using (var cuff = Shape.Round(6, (-24, 6), (24, 6), (w.IsPlain ? 27 : 33, w.IsPlain ? 34 : 44), (w.IsPlain ? -27 : -33, w.IsPlain ? 34 : 44))) c.Toy(cuff, w.IsPlain ? w.Grip : Palette.Red, 4.5f, 8);
        if (w.IsPlain)
        {
            c.Line("M-19,19 L-13,19 M-6,19 L0,19 M7,19 L13,19", w.Trim.Light, 4);
            return;
        }
        c.Toy(Shape.Box(-27, 4, 54, 12, 5), w.Trim, 3.6f, 4);
        c.Toy(Shape.Regular(0, 29, w.IsRoyal ? 13 : 9, 4, 2), w.IsRoyal ? Palette.Blue : Palette.Gold, 3, 0, w.IsRoyal ? .8f : 0);
        if (w.IsRoyal) foreach (float x in new[] { -14f, 0f, 14f }) c.Toy(Shape.Oval(x, -7, 4.6f, 4.6f), Palette.Red, 2.6f, 0, .7f);
    }, 8);

    private static void Belt(SKCanvas c, GearWorth w)
    {
        using (var strap = Shape.Svg("M-48,-16 C-20,-4 20,-4 48,-16 L48,12 C20,24 -20,24 -48,12Z")) c.Toy(strap, w.IsPlain ? w.Trim : w.Grip, 4.5f, 7);
        if (w.IsPlain)
        {
            c.Line("M-43,-9 L-36,8 M-33,-6 L-26,11 M43,-9 L36,8 M33,-6 L26,11", w.Trim.Deep, 3.4f);
            c.Toy(Shape.Box(-19, -15, 38, 40, 9), w.Metal, 4.5f, 7);
            c.Toy(Shape.Box(-9, -5, 18, 20, 4), w.Trim, 3.4f, 4);
            return;
        }
        foreach (float x in new[] { -35f, 35f }) c.Toy(Shape.Oval(x, 2, 5, 5), w.Trim, 2.6f);
        if (w.IsRoyal)
        {
            c.Toy(Shape.Star(0, 4, 39, 30, 8, 5), w.Trim, 4.5f, 8, .3f);
            c.Toy(Shape.Oval(0, 4, 19, 19), Palette.Blue, 3.6f, 8, .9f);
            return;
        }
        c.Toy(Shape.Box(-24, -21, 48, 52, 12), w.Trim, 4.5f, 8, .3f);
        c.Toy(Shape.Box(-13, -10, 26, 30, 6), Palette.Blue, 3.4f, 6, .6f);
    }

    private static void Ring(SKCanvas c, GearWorth w)
    {
        var metal = w.IsPlain ? w.Metal : w.Trim;
        using var band = Shape.Oval(0, 16, 26, 26);
        c.Rim(band, metal.Line, 20);
        c.Rim(band, metal.Base, 11);
        c.Line("M-24,8 C-22,0 -16,-6 -10,-8", metal.Light, 4);
        c.Line("M22,30 C18,38 8,42 -2,42", metal.Shade, 6);
        if (w.IsPlain)
        {
            c.Toy(Shape.Oval(0, -12, 15, 14), Palette.Stone, 4.5f, 7, .3f);
            return;
        }
        if (w.IsRoyal)
        {
            GearWorth.Wings(c, 0, -8, 1.05f, -6);
            foreach (float x in new[] { -21f, 21f }) c.Toy(Shape.Oval(x, -2, 7, 7), Palette.Blue, 3.4f, 0, .8f);
        }
        using var gem = Shape.Round(5, (-14, -44), (14, -44), (27, -26), (0, 4), (-27, -26));
        c.Toy(gem, Palette.Purple, 4.5f, 7);
        c.Flat(Shape.Round(2, (-12, -41), (12, -41), (8, -27), (-8, -27)), Palette.Purple.Light);
        MoneyIcons.Sparkle(c, 17, -34, 11);
    }

    private static void Amulet(SKCanvas c, GearWorth w)
    {
        const string Cord = "M-36,-42 C-32,-14 -14,-4 0,-2 C14,-4 32,-14 36,-42";
        c.Line(Cord, w.IsPlain ? w.Grip.Line : Palette.Gold.Line, 10);
        c.Line(Cord, w.IsPlain ? w.Grip.Base : Palette.Gold.Base, 5);
        if (w.IsPlain)
        {
            c.Toy(Shape.Oval(0, 18, 22, 22), w.Metal, 4.5f, 8);
            c.Flat(Shape.Move(Shape.Svg(Marks.Leaf), 0, 0, .62f, .62f, 0, 18), w.Metal.Deep);
            return;
        }
        if (w.IsRoyal)
        {
            c.Toy(Shape.Star(0, 16, 37, 27, 12, 3), w.Trim, 4.5f, 7);
            foreach (float x in new[] { -29f, 29f }) c.Toy(Shape.Oval(x, -18, 7, 7), Palette.Red, 3.4f, 0, .8f);
        }
        else c.Toy(Shape.Oval(0, 18, 27, 27), Palette.Gold, 4.5f, 8);
        using var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .92f, .92f, 0, 17);
        c.Toy(w.IsRoyal ? heart : Shape.Oval(0, 18, 17, 17), Palette.Green, 3.4f, 7, .9f);
    }

    private static void Bow(SKCanvas c) => c.At(4, -2, .92f, () =>
    {
        c.Line("M-16,-46 L-16,46", SKColors.White, 3.6f);
        using (var bow = Shape.Svg("M-20,-52 C16,-42 32,-20 24,0 C32,20 16,42 -20,52 C-24,46 -22,42 -17,40 C6,32 15,16 10,0 C15,-16 6,-32 -17,-40 C-22,-42 -24,-46 -20,-52Z")) c.Toy(bow, Palette.Wood, 4.5f, 6);
        c.Toy(Shape.Limb(-34, 0, 3, 34, 0, 3), Palette.Cream, 3.4f);
        c.Toy(Shape.Round(3, (30, -11), (48, 0), (30, 11)), Palette.Steel, 3.6f);
        c.Toy(Shape.Round(3, (-44, -9), (-28, -9), (-22, 0), (-28, 9), (-44, 9), (-38, 0)), Palette.Green, 3.2f);
    }, -32);

    private static void Shield(SKCanvas c)
    {
        using var shield = Shape.Svg("M0,-46 C14,-38 30,-36 42,-38 C46,8 28,34 0,48 C-28,34 -46,8 -42,-38 C-30,-36 -14,-38 0,-46Z");
        c.Toy(shield, Palette.Gold, 4.5f, 7);
        using (var field = Shape.Move(shield, 0, 0, .78f, .78f)) c.Toy(field, Palette.Blue, 3, 10, .5f);
        using var star = Shape.Star(0, -2, 20, 10, 5, 4);
        c.Toy(star, Palette.Cream, 3);
    }

    public static void Helmet(SKCanvas c) => c.At(0, 8, .74f, () =>
    {
        using (var plume = Shape.Svg("M4,-58 C-20,-84 -58,-66 -62,-30 L-30,-40Z")) c.Toy(plume, Palette.Red, 6);
        using (var dome = Shape.Svg("M-50,34 C-62,-34 -40,-62 2,-62 C46,-62 64,-34 52,34 C40,46 24,44 20,40 L-18,40 C-24,44 -38,46 -50,34Z")) c.Toy(dome, Palette.Steel, 6, 12);
        using (var slot = Shape.Svg("M-28,-12 L32,-12 C36,-12 36,4 30,6 L12,10 L12,40 L-8,40 L-8,10 L-26,6 C-32,4 -32,-12 -28,-12Z")) c.Flat(slot, Palette.Steel.Line);
        c.Toy(Shape.Box(-6, -64, 16, 46, 6), Palette.Gold, 4.5f);
    });

    private static void Boots(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (14f, -6f), (-16f, 4f) })
            c.At(x, y, 1, () =>
            {
                using (var boot = Shape.Svg("M-16,-34 L12,-34 L12,4 C14,12 30,12 32,26 C33,36 30,38 24,38 L-12,38 C-20,38 -20,32 -18,22Z")) c.Toy(boot, Leather, 4.5f, 8);
                c.Toy(Shape.Box(-20, -40, 36, 15, 6), Palette.Red, 3.8f, 4);
                c.Line("M-12,31 L28,31", Leather.Line, 4.4f);
            });
    }

    private static void Ore(SKCanvas c)
    {
        using var rock = Shape.Round(9, (-40, 6), (-26, -26), (4, -40), (34, -22), (44, 14), (26, 40), (-22, 42));
        c.Toy(rock, Palette.Stone, 4.5f, 12);
        c.Flat(Shape.Round(4, (-34, 2), (-22, -22), (2, -34), (8, -12), (-12, 6)), Palette.Stone.Light.Fade(.75f));
        foreach (var (x, y, r) in new[] { (14f, -8f, 10f), (-12f, 20f, 11f), (22f, 20f, 8f) }) c.Toy(Shape.Regular(x, y, r, 5, 2.5f), Palette.Gold, 3, 4, .5f);
    }

    private static void Ingot(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-22f, 20f), (22f, 20f), (0f, -10f) })
        {
            c.Toy(Shape.Round(5, (x - 19, y - 13), (x + 19, y - 13), (x + 26, y + 16), (x - 26, y + 16)), Palette.Gold, 4.2f, 6);
            c.Toy(Shape.Round(3, (x - 18, y - 14), (x + 18, y - 14), (x + 21, y - 3), (x - 21, y - 3)), Palette.Gold with { Base = Palette.Gold.Light }, 0, 3);
        }
    }

    public static void Anvil(SKCanvas c)
    {
        using (var anvil = Shape.Svg("M-48,-30 C-30,-30 -26,-34 -18,-34 L42,-34 L42,-12 C24,-10 16,-2 16,8 L28,26 L28,40 L-28,40 L-28,26 L-14,8 C-14,-8 -40,-6 -48,-30Z")) c.Toy(anvil, Palette.Navy, 4.5f, 9);
        c.Line("M-16,-26 L34,-26", Palette.Navy.Light, 5);
    }

    private static void Crystals(SKCanvas c, Tone t)
    {
        foreach (var (x, y, s, turn) in new[] { (-20f, 16f, .62f, -24f), (22f, 18f, .58f, 24f), (0f, 0f, .94f, 0f) })
            c.At(x, y, s, () =>
            {
                using var shard = Shape.Round(4, (0, -50), (20, -26), (18, 40), (-18, 40), (-20, -26));
                c.Toy(shard, t, 4.8f, 8);
                c.Flat(Shape.Round(1.5f, (-2, -42), (-3, 34), (-14, 35), (-16, -24)), t.Light.Fade(.85f));
            }, turn);
        c.Toy(Shape.Balls(-28, 40, 8, -10, 42, 9, 10, 42, 9, 28, 40, 8), Palette.Stone, 3.6f, 5);
    }
}
