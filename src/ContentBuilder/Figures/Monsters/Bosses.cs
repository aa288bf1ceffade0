using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>The big ones at the end of a chapter. They are painted as high as a tall hero and shown larger.</summary>
internal static class Bosses
{
    private static readonly Tone Copper = Tone.Of("#E0905A");

    public static void Golem(Critter m)
    {
        foreach (var (name, x) in new[] { ("foot", 36f), ("foot2", -36f) }) m.Add(name, "lift", x, -30, c => Boulder.Draw(c, m.Skin, 3.4f, 9, (x - 23, -46), (x + 22, -46), (x + 30, 0), (x - 28, 0)));
        Limb(m, "arm", "fore", 1);
        m.Add("stone", "body", c =>
        {
            Boulder.Draw(c, m.Skin, 3.8f, 26, (-74, -150), (-30, -190), (38, -192), (82, -150), (68, -50), (4, -26), (-62, -50));
            c.Line("M-52,-70 L-38,-60 L-42,-48 M52,-92 L40,-84 L44,-70 M-8,-46 L2,-56", m.Skin.Deep.Fade(.8f), 4);
            c.Flower(-46, -138, 9, Palette.Snow);
        });
        Limb(m, "arm2", "fore2", -1);
        m.Add("moss", "head", c => c.Toy(Shape.Balls(-48, -164, 16, -26, -181, 20, 8, -188, 22, 40, -180, 19, 58, -163, 14), m.Accent, 3, 10));
        m.Add("crown", "head", 4, -190, c => c.At(4, -138, 1.05f, () => c.Toy(Shape.Round(4, (-36, -44), (-46, -86), (-21, -67), (2, -98), (25, -67), (50, -86), (40, -44), (2, -38)), Palette.Gold, 3, 8, .3f), 4), Sway.Ear with { Length = -60, Speed = 4 });
        m.Face(6, -106, 1.14f);
        m.Add("brow", "head", c => c.Toy(Shape.Round(9, (-50, -146), (4, -131), (64, -146), (60, -126), (6, -113), (-46, -126)), m.Skin, 3, 6));
    }

    private static void Limb(Critter m, string arm, string fore, int side)
    {
        m.Puppet.Joint(arm, "body", side * 84, -134);
        m.Puppet.Joint(fore, arm, side * 94, -82);
        m.Add(arm, arm, c => c.At(0, 0, 1, () =>
        {
            Boulder.Draw(c, m.Skin, 3.4f, 12, (68, -136), (106, -126), (114, -74), (76, -70));
            c.Toy(Shape.Balls(76, -130, 12, 90, -136, 15, 104, -128, 12), m.Accent, 2.8f, 5);
        }, 0, side < 0));
        m.Add(fore, fore, c => c.At(0, 0, 1, () =>
        {
            Boulder.Draw(c, m.Skin, 3.6f, 15, (68, -86), (122, -82), (128, -30), (92, -14), (62, -40));
            c.Line("M106,-36 L104,-48 M92,-28 L90,-42 M118,-40 L116,-50", m.Skin.Deep.Fade(.7f), 4);
        }, 0, side < 0));
    }

    public static void MothLady(Critter m)
    {
        m.Puppet["body"].Shift = new SKPoint(0, -14);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "wing" : "wing2", "body", side * 16, -104, c => c.At(0, 0, 1, () => Wing(c, m), 0, side < 0));
        m.Arm("arm", 28, -104, 34, 7, m.Skin, 64);
        m.Add("fan", "arm", c => c.At(28, -62, 1, () =>
        {
            for (int i = -3; i <= 3; i++) c.At(0, 0, 1, () => c.Toy(Shape.Svg("M-3,2 L-9,-38 C-5,-46 5,-46 9,-38 L3,2Z"), i % 2 == 0 ? Palette.Red : Palette.Gold, 2.4f, 4), i * 16);
            c.Toy(Shape.Oval(0, 0, 5, 5), Palette.Gold, 2);
        }, -64));
        m.Dangle("gown", "body", new(2, -88), new(2, -8), c =>
        {
            using var gown = Shape.Svg("M-20,-104 C-26,-88 -22,-78 -30,-56 C-38,-34 -36,-6 2,6 C42,-6 42,-34 34,-56 C26,-78 30,-88 24,-104Z");
            c.Toy(gown, m.Skin, 3.2f, 12);
            c.Inside(gown, () =>
            {
                for (int i = 0; i < 5; i++) c.Line($"M-44,{-72 + (i * 16)} C-16,{-62 + (i * 16)} 20,{-62 + (i * 16)} 46,{-72 + (i * 16)}", i % 2 == 0 ? m.Accent.Base : Palette.Gold.Base, 5);
            });
        }, new Sway(1.5f, .3f, 80));
        m.Add("collar", "body", c => c.Toy(Shape.Balls(-32, -104, 14, -18, -94, 15, 2, -90, 15, 22, -94, 15, 36, -104, 13, 40, -116, 10, -36, -117, 10), Palette.Cream, 3, 8));
        m.Add("pearls", "body", c =>
        {
            foreach (var (x, y) in new[] { (-18f, -84f), (-8f, -78f), (3f, -76f), (14f, -78f), (24f, -84f) }) c.Toy(Shape.Oval(x, y, 5, 5), Palette.Snow, 1.8f, 0, .8f);
        });
        m.Arm("arm2", -26, -104, 32, 7, m.Skin, -40);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "feeler" : "feeler2", "head", 4 + (side * 14), -176, c => c.At(4, -174, 1, () =>
            {
                c.Toy(Shape.Svg("M10,2 C12,-26 30,-54 62,-58 C66,-50 58,-46 62,-40 C52,-40 50,-32 52,-26 C42,-28 36,-20 36,-12 C26,-14 20,-6 18,4Z"), Palette.Gold, 2.8f, 5);
                c.Line("M16,-2 C22,-24 36,-44 56,-52", Palette.Gold.Line, 2.6f);
            }, 0, side < 0), Sway.Ear with { Length = -60, Speed = 2.4f });
        m.Add("skull", "head", c =>
        {
            c.Toy(Shape.Svg("M-42,-144 C-44,-176 -22,-190 4,-190 C32,-190 52,-174 50,-144 C50,-122 30,-106 6,-104 C-20,-106 -42,-122 -42,-144Z"), m.Skin, 3.4f, 13);
            c.Toy(Shape.Svg("M-44,-148 C-52,-188 -20,-204 6,-202 C38,-202 58,-184 52,-150 C46,-166 32,-172 20,-172 C14,-164 4,-160 -4,-162 C-18,-166 -36,-166 -44,-148Z"), m.Accent, 3, 8, .3f);
        });
        m.Face(6, -142, .98f);
        m.Add("lashes", "head", c =>
        {
            c.Line("M-25,-148 L-33,-155 M-27,-142 L-36,-145 M39,-148 L47,-155 M41,-142 L49,-145", m.Skin.Line, 3.4f);
            c.Flat(Shape.Oval(-26, -124, 2.6f, 2.6f), m.Skin.Line);
        });
    }

    private static void Wing(SKCanvas c, Critter m)
    {
        var low = m.Accent with { Base = m.Accent.Shade, Light = m.Accent.Base, Shade = m.Accent.Deep };
        c.Toy(Shape.Svg("M14,-92 C50,-104 104,-84 112,-46 C116,-26 104,-20 98,-8 C88,-12 82,-4 74,-2 C46,-10 20,-50 14,-92Z"), low, 3.2f, 12);
        c.Toy(Shape.Oval(78, -44, 15, 15), Palette.Gold, 2.6f, 4);
        c.Toy(Shape.Oval(78, -44, 8, 8), m.Skin, 2, 0, .6f);
        c.Toy(Shape.Svg("M12,-104 C30,-164 96,-206 142,-196 C150,-182 140,-174 146,-162 C136,-156 140,-144 140,-136 C112,-100 60,-80 14,-92Z"), m.Accent, 3.4f, 15);
        c.Line("M20,-104 C50,-138 92,-170 130,-184 M20,-98 C56,-116 100,-132 134,-138", m.Accent.Deep.Fade(.45f), 3.4f);
        c.Toy(Shape.Oval(96, -148, 22, 20), Palette.Cream, 2.8f, 6);
        c.Toy(Shape.Oval(96, -148, 14, 13), m.Skin, 2.2f, 5);
        c.Flat(Shape.Oval(97, -147, 6.4f, 6.4f), Palette.Ink);
        c.Flat(Shape.Oval(92, -152, 3.4f, 3.4f), SKColors.White);
        foreach (var (x, y) in new[] { (52f, -116f), (62f, -104f), (128f, -118f) }) c.Toy(Shape.Oval(x, y, 5, 5), Palette.Gold, 1.8f);
    }

    public static void Toad(Critter m)
    {
        m.Add("key", "body", -86, -110, c =>
        {
            c.Toy(Shape.Limb(-66, -104, 6, -100, -122, 6), Palette.Gold, 3);
            foreach (var (x, y) in new[] { (-104f, -142f), (-122f, -116f) })
            {
                c.Rim(Shape.Oval(x, y, 12, 12), Palette.Gold.Line, 14);
                c.Rim(Shape.Oval(x, y, 12, 12), Palette.Gold.Base, 7.4f);
            }
        });
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "foot" : "foot2", "lift", side * 74, -24, c => c.At(0, 0, 1, () =>
            {
                c.Toy(Shape.Svg("M46,-58 C84,-74 112,-46 106,-18 L52,-8Z"), m.Skin, 3.4f, 11);
                c.Toy(Shape.Svg("M44,-14 C60,-26 96,-24 118,-12 C128,-8 126,2 116,2 L52,2 C40,2 38,-8 44,-14Z"), m.Skin, 3.2f, 6);
                c.Toy(Shape.Oval(84, -42, 10, 10), Copper, 2.6f, 4);
            }, 0, side < 0));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M-84,-52 C-92,-104 -54,-138 4,-138 C64,-138 100,-104 92,-52 C86,-16 46,-6 4,-6 C-40,-6 -78,-16 -84,-52Z"), m.Skin, 3.8f, 20, .2f);
            c.Toy(Shape.Oval(6, -46, 52, 38), Copper, 3, 8, .25f);
            c.Toy(Shape.Oval(6, -46, 42, 30), Palette.Navy, 2.6f, 8);
        });
        Gear(m, "gear", -8, -50, 21, Palette.Gold);
        Gear(m, "gear2", 27, -38, 14, Palette.Steel);
        m.Add("glass", "body", c =>
        {
            c.Line("M-22,-56 C-18,-66 -8,-72 2,-73", SKColors.White.Fade(.8f), 5, .4f);
            foreach (var (x, y) in new[] { (-44f, -58f), (-38f, -26f), (50f, -66f), (52f, -28f), (6f, -85f), (6f, -8f) }) c.Toy(Shape.Oval(x, y, 3.4f, 3.4f), Palette.Gold, 1.6f);
        });
        foreach (int side in new[] { 1, -1 }) m.Arm(side > 0 ? "arm" : "arm2", 4 + (side * 66), -62, 42, 12, m.Skin, side * 12);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "bulge" : "bulge2", "head", c => c.Toy(Shape.Oval(8 + (side * 36), -148, 29, 29), m.Skin, 3.4f, 9));
        m.Add("skull", "head", c =>
        {
            c.Toy(Shape.Svg("M-82,-112 C-82,-142 -44,-152 6,-152 C58,-152 96,-142 94,-112 C92,-88 50,-80 6,-80 C-40,-80 -80,-88 -82,-112Z"), m.Skin, 3.6f, 13);
            foreach (var (x, y, r) in new[] { (-58f, -128f, 6f), (-46f, -138f, 4f), (74f, -126f, 6f), (64f, -136f, 4f) }) c.Flat(Shape.Oval(x, y, r, r * .8f), m.Skin.Deep.Fade(.4f));
            c.Line("M-70,-106 C-34,-90 48,-90 82,-106", m.Skin.Line.Fade(.8f), 4);
        });
        m.Face(7, -144, 1.9f);
        m.Add("hat", "head", 8, -182, c =>
        {
            c.Toy(Shape.Svg("M-18,-182 C-20,-204 -21,-216 -20,-226 C-6,-234 26,-234 38,-226 C38,-212 36,-198 35,-182Z"), m.Accent, 3.2f, 9, .3f);
            c.Toy(Shape.Svg("M-19,-188 C-4,-182 22,-182 36,-188 L37,-200 C22,-194 -4,-194 -20,-200Z"), Palette.Gold, 2.4f, 4);
            c.Toy(Shape.Svg("M-40,-182 C-40,-192 -16,-190 8,-189 C32,-190 58,-192 57,-182 C54,-172 30,-175 8,-175 C-14,-175 -38,-172 -40,-182Z"), m.Accent, 3, 5);
        }, Sway.Ear with { Length = -70, Speed = 4 });
    }

    private static void Gear(Critter m, string name, float x, float y, float r, Tone t) => m.Add(name, "body", x, y, c =>
    {
        c.Toy(Shape.Star(x, y, r, r * .76f, 9, 2), t, 2.4f, 4, .2f);
        c.Toy(Shape.Oval(x, y, r * .34f, r * .34f), Palette.Navy, 2);
    });

    public static void Diver(Critter m)
    {
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "foot" : "foot2", "lift", side * 30, -20, c => c.At(side * 30, 0, 1, () =>
            {
                c.Toy(Shape.Limb(0, -40, 15, 1, -18, 15), m.Skin, 3.2f, 7);
                c.Toy(Shape.Svg("M-20,-18 C-8,-24 10,-24 18,-18 C30,-12 36,-8 34,2 L-20,2 C-28,2 -26,-12 -20,-18Z"), Copper, 3.2f, 7, .3f);
                c.Line("M-20,-4 L32,-4", Copper.Deep, 3.4f);
            }));
        m.Puppet.Joint("arm", "body", 56, -78, 52);
        m.Puppet.Joint("fore", "arm", 56, -48, 30);
        m.Add("anchor", "fore", c => c.At(56, -24, 1, () =>
        {
            c.Rim(Shape.Svg("M0,-52 L0,44 M-34,18 C-30,44 -12,50 0,50 C12,50 30,44 34,18 M-18,-30 L18,-30"), Palette.Navy.Line, 17);
            c.Rim(Shape.Svg("M0,-52 L0,44 M-34,18 C-30,44 -12,50 0,50 C12,50 30,44 34,18 M-18,-30 L18,-30"), Palette.Steel.Base, 9.5f);
            c.Rim(Shape.Oval(0, -62, 10, 10), Palette.Navy.Line, 12);
            c.Rim(Shape.Oval(0, -62, 10, 10), Palette.Steel.Base, 5.4f);
        }, 20));
        Sleeve(m, "arm", "fore", 56);
        m.Add("suit", "body", c =>
        {
            c.Toy(Shape.Svg("M-56,-92 C-70,-60 -62,-30 -46,-24 C-16,-14 22,-14 50,-24 C68,-30 76,-60 60,-92Z"), m.Skin, 3.6f, 15);
            c.Line("M-60,-50 C-30,-38 36,-38 66,-50", Palette.Wood.Line, 15);
            c.Line("M-60,-50 C-30,-38 36,-38 66,-50", Palette.Wood.Base, 9);
            c.Toy(Shape.Box(-12, -54, 30, 24, 6), Palette.Gold, 2.8f, 5, .3f);
        });
        m.Puppet.Joint("arm2", "body", -54, -78, -40);
        m.Puppet.Joint("fore2", "arm2", -54, -48, 26);
        Sleeve(m, "arm2", "fore2", -54);
        m.Add("lure", "head", 30, -216, c =>
        {
            c.Line("M26,-208 C34,-250 66,-262 86,-240", m.Accent.Line, 9);
            c.Line("M26,-208 C34,-250 66,-262 86,-240", m.Accent.Base, 4);
            c.Halo(88, -228, 42, Palette.Yellow.Light, .95f);
            c.Toy(Shape.Oval(88, -228, 13, 14), Palette.Yellow, 3, 0, .9f);
        }, new Sway(1.8f, .22f, -70));
        m.Add("bell", "head", c =>
        {
            c.Toy(Shape.Svg("M-66,-88 C-62,-98 70,-98 74,-88 C78,-72 -70,-72 -66,-88Z"), Copper, 3.2f, 6, .3f);
            c.Toy(Shape.Oval(4, -146, 76, 66), Copper, 3.8f, 17, .35f);
            c.Toy(Shape.Oval(8, -142, 60, 50), Palette.Gold, 3, 5);
            using var glass = Shape.Oval(8, -142, 51, 42);
            c.Fade(glass, SKColor.Parse("#2A4FA8"), SKColor.Parse("#2F8FD8"), SKColor.Parse("#6FE0F0"));
            c.Inside(glass, () =>
            {
                // The captain himself fills his window.
                c.Toy(Shape.Svg("M-46,-128 C-40,-176 54,-180 66,-130 C72,-100 44,-86 8,-86 C-26,-86 -48,-100 -46,-128Z"), m.Accent, 3, 12);
                c.Flat(Shape.Oval(8, -98, 34, 14), m.Accent.Light.Fade(.8f), 3);
            });
            foreach (int i in Enumerable.Range(0, 8)) c.Toy(Shape.Oval(8 + (MathF.Cos(i * .785f) * 55.5f), -142 + (MathF.Sin(i * .785f) * 46), 3.4f, 3.4f), Copper, 1.6f);
        });
        m.Face(9, -146, 1.12f, m.Accent);
        m.Add("glint", "head", c =>
        {
            c.Line("M-32,-152 C-30,-166 -20,-174 -8,-178", SKColors.White.Fade(.75f), 7, .5f);
            c.Flat(Shape.Oval(46, -118, 4, 6), SKColors.White.Fade(.6f), .5f);
        });
        m.Add("hat", "head", c =>
        {
            c.Toy(Shape.Svg("M-54,-196 C-66,-226 -30,-244 4,-244 C40,-244 74,-226 62,-196Z"), Palette.Navy, 3.4f, 11);
            c.Toy(Shape.Svg("M-54,-190 C-30,-202 38,-202 62,-190 L60,-208 C38,-218 -30,-218 -52,-208Z"), Palette.Snow, 2.8f, 5);
            c.Toy(Shape.Svg("M-62,-184 C-60,-198 -26,-198 6,-198 C38,-198 74,-198 76,-182 C74,-172 40,-186 6,-186 C-28,-186 -60,-174 -62,-184Z"), Palette.Navy, 3, 4, .5f);
            c.Toy(Shape.Star(4, -222, 13, 7, 5, 3), Palette.Gold, 2.4f, 0, .4f);
        });
    }

    private static void Sleeve(Critter m, string arm, string fore, float x)
    {
        m.Puppet.Bend(arm, c =>
        {
            c.Tube(Shape.Limb(x, -78, 15, x, -34, 14), m.Skin, 3.2f);
            c.Tube(Shape.Limb(x, -38, 15, x, -32, 15), Copper, 2.8f);
        }, new Anchor(m.Puppet[arm], x, -70), new Anchor(m.Puppet[fore], x, -36));
        m.Add(fore + "_hand", fore, c => c.Tube(Shape.Join(Shape.Oval(x, -20, 15, 14), Shape.Oval(x + 12, -24, 6, 7)), Palette.Wood, 3));
    }
}
