using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Puts a hero together. Figure units: feet at (0,0), crown of a regular head near y = -200. Looks right.</summary>
internal static class HeroRig
{
    private const float HeadScale = .96f;

    /// <summary>Width and height of the body under the same head: four silhouettes from one set of parts.</summary>
    private static (float W, float H) Build(Hero h) => h.Frame switch
    {
        Frame.Stout => (1.24f, .92f),
        Frame.Tall => (1.03f, 1.16f),
        Frame.Small => (.9f, .8f),
        _ => (1, 1),
    };

    private static float HeadY(Hero h) => -108 * Build(h).H - 38;

    public static void Draw(SKCanvas c, Hero h, Pose? pose = null)
    {
        var p = pose ?? Pose.Idle;
        var accent = Palette.Of(h.Element);
        var (w, k) = Build(h);
        var (cloth, trim, hand) = (Tone.Of(h.Cloth), Tone.Of(h.Trim), h.Suit == Suit.Armour ? Tone.Of(h.Boots) : Tone.Skin(h.Skin));
        var sleeve = h.Suit == Suit.Armour ? trim : cloth;

        c.At(0, HeadY(h), HeadScale, () => Head.DrawBack(c, h), p.Tilt);
        void Body(Action part)
        {
            c.Save();
            c.Scale(w, k);
            part();
            c.Restore();
        }
        if (h.Cape is not null) Body(() => Wardrobe.Cape(c, Tone.Of(h.Cape)));

        // Weapon hand first: it is the far arm of a figure turned to the right.
        var pole = h.Hand is Gear.Staff or Gear.Spear;
        var (hx, hy) = (((pole ? 66 : 58) + p.Swing * 6) * w, (-72 - p.Swing * 24) * k);
        c.At(hx, hy, .92f, () => GearRack.Draw(c, h.Hand, accent), GearRack.Tilt(h.Hand) + (pole ? 4 : 20) * p.Swing);
        Arm(c, 20 * w, -92 * k, hx, hy, sleeve, trim, hand);

        Body(() => Wardrobe.Legs(c, h, p.Stride));
        Body(() => Wardrobe.Torso(c, h.Suit, cloth, trim, accent));

        var (ox, oy) = (p.OffX * w, p.OffY * k);
        Arm(c, -24 * w, -93 * k, ox, oy, sleeve, trim, hand);
        if (h.Off != Gear.None) c.At(ox + 2, oy + 4, .92f, () => GearRack.Draw(c, h.Off, accent), -6);

        // The head's shadow on the chest separates the two biggest shapes.
        using (var neck = Shape.Oval(2, -102 * k, 26, 9))
            c.Flat(neck, cloth.Line.Fade(.4f), 3);
        c.At(0, HeadY(h), HeadScale, () => Head.Draw(c, h), p.Tilt);
    }

    /// <summary>Full height in figure units, hat included: where a health bar may start.</summary>
    public static float Height(Hero h) => Reach(h) - HeadY(h);

    /// <summary>Height of hair or hat above the middle of the face; cards use it to decide whether a head may pop out.</summary>
    public static float Reach(Hero h) => HeadScale * h.Hat switch
    {
        Hat.Wizard => 136,
        Hat.Hood => 110,
        Hat.Crown => 100,
        Hat.Helmet => 104,
        Hat.Horns or Hat.Ears or Hat.Beret => 95,
        _ => h.Cut == Cut.Flame ? 101 : h.Tail == Tail.Buns ? 80 : 84,
    };

    /// <summary>Head and shoulders for cards. The caller clips; (0,0) is the middle of the face.</summary>
    public static void Bust(SKCanvas c, Hero h)
    {
        c.At(0, -HeadY(h), 1, () => Draw(c, h with { Hand = Gear.None, Off = Gear.None }));
    }

    /// <summary>Mitten, cuff, sleeve: the hand must stick out, or arms turn into sausages.</summary>
    private static void Arm(SKCanvas c, float sx, float sy, float hx, float hy, Tone sleeve, Tone cuff, Tone hand)
    {
        var (dx, dy) = (hx - sx, hy - sy);
        var len = MathF.Sqrt(dx * dx + dy * dy);
        (float X, float Y) On(float back) => (sx + dx * (len - back) / len, sy + dy * (len - back) / len);
        var (wrist, elbow) = (On(12), On(19));
        c.Toy(Shape.Oval(hx, hy, 10.5f, 10), hand, 2.8f);
        c.Line($"M{hx + 1},{hy - 6} C{hx + 6},{hy - 5} {hx + 6},{hy + 1} {hx + 2},{hy + 2}", hand.Line.Fade(.75f), 2.2f);
        c.Toy(Shape.Limb(elbow.X, elbow.Y, 8, wrist.X, wrist.Y, 8.6f), cuff, 2.6f);
        c.Toy(Shape.Limb(sx, sy, 8.5f, elbow.X, elbow.Y, 9.4f), sleeve, 2.8f);
    }
}
