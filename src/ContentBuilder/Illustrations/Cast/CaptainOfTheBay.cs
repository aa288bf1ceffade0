using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Cast;

/// <summary>Pip has a ship. Where it goes is wherever the sword points, and a gull sees to the gold.</summary>
internal static class CaptainOfTheBay
{
    private const string Navy = "#2F6AD0", Gold = "#FFD24A", Red = "#F0503E";

    private static readonly Sleeve Coat = new() { Color = Navy, Reach = .88f, Flare = 1.5f, Cuff = Gold };
    private static readonly Legwear Boots = new("#7A4A58", .74f) { Trousers = "#E4ECFF", Stripes = "#6E9CF0", Cuff = Gold };

    public static readonly Illustration Picture = Pip.Picture with
    {
        Form = "costume_01",
        Pose = new()
        {
            Head = new(10, -486),
            HeadTilt = -5,
            HeadSize = 1.48f,
            Neck = new(8, -398),
            Waist = new(-12, -316),
            Crotch = new(-20, -234),
            Shoulders = -12,
            Pelvis = -8,
            LeftArm = new(-112, -342, -66, -286, 20),
            RightArm = new(108, -432, 164, -480, 0, 1.12f),
            LeftLeg = new(-66, -136, -104, -38, 174, 1.06f),
            RightLeg = new(74, -206, 70, -98, 4, 1.12f),
        },
        Face = Pip.Picture.Face with { Slant = .12f, GazeX = .18f },

        // What burns upwards has found no room below the hat.
        Hair = Pip.Picture.Hair with { Back = [.. Pip.Picture.Hair.Back.Where(static strand => strand[^2] > -90)] },
        Rim = "#FFD8A0",
        Lamp = null,
        Pieces =
        [
            Ground.Deck("#D8A068", "#8A5A44", Ship),
            Ground.Shadow(-70, 150),
            Drape.Hanging("tails", "body", Navy, new(-20, -320), new(-190, -190),
                "M-46,-336 C-84,-296 -130,-274 -182,-262 C-206,-256 -226,-262 -246,-250 C-236,-232 -238,-212 -222,-194 C-196,-190 -186,-168 -160,-160 C-134,-170 -106,-150 -78,-156 C-40,-172 0,-186 40,-212 C44,-260 38,-300 30,-336Z",
                [[-44, -316, -110, -256, -206, -226], [-30, -306, -70, -236, -146, -176], [6, -306, -10, -236, -60, -170]], Gold),
            Heads.BackHair(),
            Legs.Right(Boots),
            Legs.Left(Boots),
            Heads.Neck(),
            Wardrobe.Shirt(Red),
            Wardrobe.Vest(Navy, Gold),
            Wardrobe.Belt("#8A4A38"),
            Drape.Flying("sash", "body", Gold, -30, -302, 8, -66, -268, 12, -108, -262, 13, -150, -232, 11),
            Drape.Worn("ruffle", Stuff.Cloth, "#FFFFFF", "M-20,-6 C-26,6 -22,14 -14,18 C-20,28 -16,38 -10,42 C-12,52 -4,62 2,64 C8,62 14,52 12,42 C18,38 20,28 14,18 C22,14 26,6 20,-6 C8,4 -8,4 -20,-6Z", [[-12, 16, 0, 22, 12, 16], [-8, 40, 1, 45, 10, 40]]),
            Arms.Left(Coat, Hand.Fist),
            Heads.Face(),
            Heads.FrontHair(),
            Heads.Wears("hat", Hat),
            Arms.Right(Coat, Hand.Fist, new(Blades.Cutlass, 36, 1)),
            Epaulette("epaulette", -46),
            Epaulette("epaulette2", 46),
            Magic.Motes("#FFE6A8", 268, -600, 8, -236, -420, 5, -200, -610, 4, 236, -340, 5, 130, -690, 4),
        ],
    };

    private static Action<Stage> Epaulette(string slot, float x) => Wardrobe.Badge(slot, "chest", x, 12, static c =>
    {
        for (int i = -3; i <= 3; i++)
        {
            using var cord = Ribbon.Of(i * 5.2f, 2, 2.8f, i * 6.4f, 19 - (i * i * .5f), 2.8f);
            c.Cloth(cord, Palette.Gold, 1.3f);
        }

        c.Metal(Shape.Oval(0, 0, 22, 9), Palette.Gold, 1.8f);
    });

    /// <summary>Turned up in front, with a lantern for a badge and a feather that is longer than the captain's arm.</summary>
    private static void Hat(SKCanvas c)
    {
        var felt = Tone.Of(Navy);
        HairPainter.Locks(c, HairPainter.Bundle(7, [36, -74, 6, 30, -122, 17, -14, -150, 26, -76, -152, 24, -128, -116, 12, -136, -92, 0]), Palette.Snow with { Line = Palette.Blue.Line }, "#9AD0FF", 1.4f, true);

        using var crown = Shape.Svg("M-54,-34 C-56,-86 -30,-104 4,-104 C40,-104 62,-84 56,-36Z");
        c.Cloth(crown, felt);
        using var brim = Shape.Svg("M-104,-36 C-112,-62 -88,-74 -66,-66 C-48,-86 -24,-86 4,-78 C32,-86 56,-86 74,-68 C96,-76 118,-62 108,-36 C76,-30 44,-44 4,-42 C-36,-42 -72,-28 -104,-36Z");
        c.Cloth(brim, felt);
        c.Inside(brim, () =>
        {
            c.Fold(felt, 3, -66, -66, -56, -52, -58, -38);
            c.Fold(felt, 3, 74, -68, 62, -54, 62, -40);
        });
        using var trim = Ribbon.Flow(-104, -42, 3, -106, -66, 4, -72, -72, 4.4f, -36, -88, 4.4f, 4, -76, 4.4f, 44, -90, 4.4f, 80, -74, 4.4f, 112, -68, 4, 108, -42, 3);
        c.Metal(trim, Palette.Gold, 1.6f);
        c.Metal(Shape.Oval(4, -60, 17, 17), Palette.Gold, 1.8f);
        Magic.Flame(c, 4, -50, .3f, Tone.Of("#FF8A2E"));
    }

    private static void Ship(SKCanvas c)
    {
        Wheel(c);
        Chest(c);
        c.At(160, -72, .86f, () => Gull(c), 0, true);
    }

    private static void Wheel(SKCanvas c) => c.At(-178, -104, 1, () =>
    {
        using (var post = Ribbon.Tube(0, 96, 17, 0, 50, 11, 0, 6, 9)) c.Cloth(post, Palette.Wood);
        for (int i = 0; i < 8; i++)
            c.At(0, 0, 1, () =>
            {
                using var spoke = Ribbon.Of(0, -10, 3.4f, 0, -44, 3.6f, 0, -56, 3, 0, -64, 4.8f, 0, -70, 3.8f);
                c.Cloth(spoke, Palette.Wood, 1.8f);
            }, i * 45);
        using var ring = Shape.Oval(0, 0, 45, 45);
        c.Rim(ring, Palette.Wood.Line, 15);
        c.Rim(ring, Palette.Wood.Base, 11);
        c.Rim(ring, Palette.Wood.Light.Fade(.8f), 3);
        c.Metal(Shape.Oval(0, 0, 12, 12), Palette.Gold, 1.8f);
    });

    private static void Gull(SKCanvas c)
    {
        var down = Palette.Snow with { Line = Palette.Blue.Line };
        c.Line("M-5,-4 L-6,4 M6,-4 L6,4", Tone.Of("#FF9A2E").Base, 3);
        c.Cloth(Shape.Svg("M-44,-22 C-22,-32 -10,-34 2,-42 C4,-64 34,-64 32,-42 C32,-16 18,-2 -2,-2 C-18,-2 -28,-12 -44,-22Z"), down, 2);
        c.Cloth(Shape.Svg("M-44,-24 C-26,-34 -6,-32 8,-22 C-2,-8 -24,-10 -44,-24Z"), Tone.Of("#A8B8E0"), 1.7f);
        c.Cloth(Shape.Svg("M30,-48 C40,-48 48,-44 50,-38 C42,-36 36,-36 30,-38Z"), Tone.Of("#FFA52E"), 1.6f);
        c.Flat(Shape.Oval(22, -47, 2.8f, 3.4f), Palette.Ink);
    }

    /// <summary>It is full. What has no room lies beside it.</summary>
    private static void Chest(SKCanvas c)
    {
        var wood = Tone.Of("#B8703E");
        Ground.Slab(c, wood, 10, -66, 156, 62, 22);
        c.Inside(new SKRect(0, -80, 180, 0), () =>
        {
            foreach (float x in new[] { 24f, 134f }) c.Metal(Shape.Svg(FormattableString.Invariant($"M{x},-66 L{x + 17},-66 L{x + 17},-3 L{x},-3Z")), Palette.Gold, 1.7f);
            c.Line("M12,-38 L164,-38", wood.Line, 3);
        });
        c.Metal(Shape.Box(74, -50, 26, 28, 7), Palette.Gold);
        c.Flat(Shape.Join(Shape.Oval(87, -39, 4, 4), Shape.Box(85, -38, 4, 10, 1)), wood.Line);
        foreach (var (x, y) in new[] { (184f, 2f), (200f, -4f), (190f, -10f), (172f, 8f) }) c.Metal(Shape.Oval(x, y, 12, 5.4f), Palette.Gold, 1.6f);
    }
}
