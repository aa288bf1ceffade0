using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Arms, hands, legs and shoes, hanging straight down from (0, 0). They turn far, so their light comes from the middle: it would jump
/// otherwise.
/// </summary>
internal static class Sleeves
{
    /// <summary>Length of an arm from the shoulder to the middle of the hand.</summary>
    public const float Reach = 44;

    public const float Elbow = 19;

    public static void Arm(SKCanvas c, Hero h)
    {
        Tone cloth = Tone.Of(h.SleeveColor ?? h.Cloth), trim = Tone.Of(h.Trim), skin = Tone.Skin(h.Skin);
        switch (h.Sleeve)
        {
            case Sleeve.Short:
                c.Tube(Shape.Limb(0, 8, 8, 0, 36, 7.6f), skin);
                c.Tube(Shape.Limb(0, 1, 9.5f, 0, 14, 11), cloth);
                c.Line("M-10,19 C-4,23 4,23 10,19", trim.Light, 3);
                break;
            case Sleeve.Bare: c.Tube(Shape.Limb(0, 1, 9, 0, 36, 8.6f), skin); break;
            case Sleeve.Puff:
                c.Tube(Shape.Limb(0, 12, 7.4f, 0, 32, 7.4f), cloth);
                c.Tube(Shape.Limb(0, 28, 9, 0, 34, 9), trim);
                c.Tube(Shape.Balls(0, 2, 11, -5, 11, 9, 5, 11, 9), cloth);
                break;
            case Sleeve.Plate:
                c.Tube(Shape.Limb(0, 4, 8.6f, 0, 30, 8.6f), cloth);
                c.Tube(Shape.Limb(0, 24, 10, 0, 34, 9.4f), trim);
                c.Tube(Shape.Oval(0, 3, 14, 12.5f), trim);
                c.Line("M-11,9 C-5,14 5,14 11,9", trim.Deep.Fade(.6f), 2.4f);
                c.Toy(Shape.Oval(0, 0, 3.4f, 3.4f), Palette.Gold, 1.6f);
                break;
            case Sleeve.Wide:
                c.Tube(Shape.Svg("M-9,0 C-9,-12 9,-12 9,0 C11,12 14,24 16,36 C6,42 -6,42 -16,36 C-14,24 -11,12 -9,0Z"), cloth);
                c.Line("M-15,34 C-5,39 5,39 15,34", trim.Shade, 6);
                c.Line("M-15,34 C-5,39 5,39 15,34", trim.Light, 3.4f);
                break;
            default:
                c.Tube(Shape.Limb(0, 1, 9, 0, 28, 9.4f), cloth);
                c.Tube(Shape.Limb(0, 29, 9.2f, 0, 32.5f, 9.4f), trim);
                break;
        }
    }

    /// <summary>A mitten with its thumb on the side where the figure looks.</summary>
    public static void Hand(SKCanvas c, Tone t)
    {
        c.Tube(Shape.Svg("M-9,38 C-12,46 -10,56 0,57 C10,57 13,49 11,42 C9,35 -6,33 -9,38Z"), t);
        c.Tube(Shape.Limb(8, 40, 4.2f, 11, 46, 4f), t, 2.4f);
        c.Line("M-4,55 L-4,51 M2,56 L2,52", t.Line.Fade(.55f), 2);
    }

    /// <summary>From the hip at (0, 0) to the ankle.</summary>
    public static void Leg(SKCanvas c, Hero h, float length)
    {
        var t = h.Shoe == Shoe.Plate ? Tone.Of(h.Trim) : h.Legs is { } trousers ? Tone.Of(trousers) : Tone.Skin(h.Skin);
        c.Tube(Shape.Limb(0, 0, 12, 0, length, 10), t, 2.8f);
        if (h.Socks is { } socks) c.Tube(Shape.Limb(0, length * .55f, 11, 0, length, 10.4f), Tone.Of(socks), 2.4f);
    }

    /// <summary>The ankle is at (0, 0), the sole at y = 17. Toes point to the right.</summary>
    public static void Foot(SKCanvas c, Hero h)
    {
        Tone t = h.Shoe switch { Shoe.Plate => Tone.Of(h.Trim), Shoe.Bare => Tone.Skin(h.Skin), _ => Tone.Of(h.Boots) }, cuff = t with { Base = Ink.Mix(t.Base, t.Light, .6f) };
        if (h.Shoe == Shoe.Bunny)
        {
            c.Toy(Shape.Svg("M8,2 C2,-16 4,-26 12,-26 C18,-24 18,-10 15,2Z"), t, 2.6f, 4);
            c.Toy(Shape.Svg("M18,4 C18,-12 24,-22 31,-19 C35,-14 30,-2 25,6Z"), t, 2.6f, 4);
            c.Toy(Shape.Svg("M-14,0 C-4,-6 10,-4 22,2 C32,8 30,18 22,18 L-10,18 C-18,18 -18,6 -14,0Z"), t, 2.8f, 7);
            c.Flat(Shape.Oval(20, 7, 1.9f, 2.3f), Palette.Ink);
            c.Toy(Shape.Oval(27, 10, 2.6f, 2.2f), Palette.Red, 1.2f);
            return;
        }

        if (h.Shoe == Shoe.Bare)
        {
            c.Toy(Shape.Svg("M-12,-2 C-4,-5 6,-5 11,-2 C12,4 18,6 25,8 C31,11 30,18 23,18 L-10,18 C-16,18 -15,8 -12,-2Z"), t, 2.8f, 6);
            c.Line("M14,16 L14,12 M20,16 L20,12", t.Line.Fade(.6f), 2.2f);
            return;
        }

        float low = h.Shoe == Shoe.Slipper ? 5 : 0;
        c.Toy(Shape.Svg($"M-12,{low - 3} C-4,{low - 5} 6,{low - 5} 11,{low - 3} C11,4 15,5 21,7 C28,10 28,18 20,18 L-10,18 C-16,18 -15,8 -12,{low - 3}Z"), t, 2.8f, 7, h.Shoe is Shoe.Welly or Shoe.Plate ? .45f : 0);
        c.Line("M-12,15.5 L21,15.5", t.Deep.Fade(.7f), 3);
        if (h.Shoe == Shoe.Slipper) c.Toy(Shape.Oval(15, 8, 4.4f, 4), Tone.Of(h.Trim), 1.8f);
        else c.Toy(Shape.Box(-14, -8, 27, 9, 4.4f), cuff, 2.4f);
    }
}
