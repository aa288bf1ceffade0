using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>What only awakened heroes wear: a glory behind them, a fur collar, and a golden hem on the cape.</summary>
internal static class Finery
{
    /// <summary>Behind all else. The head is painted round (0, headY).</summary>
    public static void AddGlory(Puppet puppet, Hero hero, float headY)
    {
        var tone = Palette.Of(hero.Element);
        puppet.Add(new Part("aura", "aura", puppet["chest"], c => c.Halo(0, headY + 16, 130, Ink.Mix(tone.Light, Palette.Sun, .6f), .85f)) { Sharpness = .25f });
        if (hero.Glory == Glory.Wings) AddWings(puppet, tone, headY + 52);
        else
        {
            puppet.Joint("glory", "chest", 0, headY - 8);
            puppet.Add("glory", "glory", c => c.At(0, headY - 8, 1, () => Wreath(c, hero.Glory, tone)));
        }

        foreach (var (name, x, y, size) in new[] { ("glint", -84f, headY - 76, .26f), ("glint2", 92f, headY + 88, .2f) })
        {
            puppet.Joint(name, "body", x, y);
            puppet.Add(name, name, c => c.At(x, y, size, () => Lights.Glint(c)));
        }
    }

    /// <summary>In body units, over the torso.</summary>
    public static void Collar(SKCanvas c, Tone gem)
    {
        c.Toy(Shape.Balls(-27, -101, 9.5f, -16, -95, 9.5f, -4, -92, 9, 9, -92, 9, 20, -95, 9.5f, 29, -101, 9), Palette.Snow, 2.4f, 5);
        c.Toy(Shape.Star(3, -84, 13, 8.5f, 8, 2), Palette.Gold, 2, 3);
        c.Toy(Shape.Oval(3, -84, 5.6f, 5.6f), gem, 1.6f, 0, .9f);
    }

    /// <summary>In body units, within the cape's outline.</summary>
    public static void CapeHem(SKCanvas c, SKPath cape) => c.Inside(cape, () =>
    {
        c.Rim(cape, Palette.Gold.Line, 15);
        c.Rim(cape, Palette.Gold.Base, 11);
        c.Toy(Shape.Star(-54, -32, 8, 4, 5, 2), Palette.Gold, 1.4f);
    });

    private static void AddWings(Puppet puppet, Tone tone, float y)
    {
        foreach (var (name, side) in new[] { ("plumage", 1), ("plumage2", -1) })
        {
            puppet.Joint(name, "chest", side * 20, y, sway: Sway.Ear with { Length = -70, Speed = 1.8f });
            puppet.Add(name, name, c => c.At(side * 20, y, 1, () => Wing(c, tone), flip: side < 0));
        }
    }

    private static void Wing(SKCanvas c, Tone tone)
    {
        var down = Palette.Snow with { Shade = Ink.Mix(tone.Light, SKColors.White, .4f), Deep = tone.Light, Line = tone.Deep };
        foreach (var (turn, length) in new[] { (16f, .72f), (-4f, .88f), (-24f, 1.04f), (-43f, 1.2f) })
            c.At(0, 0, length, () =>
            {
                using var feather = Shape.Svg("M0,0 C24,-16 72,-20 108,-14 C100,10 50,20 0,6Z");
                c.Toy(feather, down, 2.4f, 7);
                c.Inside(feather, () => c.Toy(Shape.Svg("M88,-26 L74,-4 L90,16 L120,-10Z"), Palette.Gold, 1.6f, 4));
            }, turn);
    }

    private static void Wreath(SKCanvas c, Glory glory, Tone tone)
    {
        const int Count = 12;
        const float Radius = 82;
        using var ring = Shape.Oval(0, 0, Radius, Radius);
        c.Flat(ring, Palette.Sun.Fade(.45f));
        if (glory != Glory.Stars) Ornaments();
        c.Rim(ring, Palette.Gold.Line, 10);
        c.Rim(ring, Palette.Gold.Base, 6);
        c.Rim(ring, Palette.Gold.Light, 2);
        if (glory == Glory.Stars) Ornaments();

        void Ornaments()
        {
            for (int i = 0; i < Count; i++)
            {
                bool isLarge = i % 2 == 0;
                c.At(0, 0, 1, () => c.At(0, -Radius, isLarge ? 1 : .7f, () => Ornament(c, glory, isLarge ? Palette.Gold : tone)), i * 360f / Count);
            }
        }
    }

    private static void Ornament(SKCanvas c, Glory glory, Tone tone)
    {
        using var shape = glory switch
        {
            Glory.Sun => Shape.Round(4, (-16, 2), (0, -34), (16, 2)),
            Glory.Petals => Shape.Svg("M-10,2 C-24,-12 -12,-24 0,-31 C12,-24 24,-12 10,2Z"),
            _ => Shape.Star(0, -2, 19, 10, 5, 4),
        };
        c.Toy(shape, tone, 2.4f, 5, .4f);
    }
}
