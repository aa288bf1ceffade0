using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>Hands with the wrist at (0, 0), the fingers downwards and the thumb on the left. About 42 units long.</summary>
internal static class HandPainter
{
    private const float Line = 1.7f;

    public static void Draw(SKCanvas c, Hand hand, Tone skin)
    {
        switch (hand)
        {
            case Hand.Fist: Fist(c, skin); break;
            case Hand.Pointing:
                Finger(c, skin, -8, 18, 4.8f, -9, 34, 4.6f, -8, 50, 3.4f);
                Fist(c, skin);
                break;
            case Hand.Soft: Soft(c, skin); break;
            default: Open(c, skin); break;
        }
    }

    private static void Fist(SKCanvas c, Tone skin)
    {
        using var fist = Shape.Svg("M-8,-6 C-14,0 -17,10 -17,21 C-16,31 -10,36 -3,35.5 C5,37 14,34 17,27 C20,19 16,6 9,-6Z");
        c.Skin(fist, skin, Line);
        c.Inside(fist, () =>
        {
            c.Fold(skin, 1, -8, 19, -9, 28, -7, 38);
            c.Fold(skin, 1, 1, 18, 1, 28, 2, 38);
            c.Fold(skin, 1, 9, 17, 10, 26, 10, 36);
        });
        Finger(c, skin, -13, 5, 4.4f, -14, 14, 4.8f, -6, 21, 4.2f, 1, 21, 3.4f);
    }

    private static void Soft(SKCanvas c, Tone skin)
    {
        Finger(c, skin, -7, 5, 4.8f, -17, 12, 4.4f, -22, 22, 3.6f, -22, 28, 2.6f);
        using var mitt = Shape.Svg("M-7,-6 C-12,3 -13,12 -12,19 C-11,29 -8,38 -3,43 C0,46 4,44.5 4.5,40.5 C7,44.5 11,43 11,38.5 C14,40.5 16.6,37 16,32 C18.6,32.5 19.4,28 18,23 C16,14 12,4 8,-6Z");
        c.Skin(mitt, skin, Line);
        c.Inside(mitt, () =>
        {
            c.Fold(skin, .9f, 4.8f, 42, 1.6f, 32, 0, 22);
            c.Fold(skin, .9f, 11.4f, 40, 8.4f, 30, 6, 21);
            c.Fold(skin, .9f, 16.4f, 33, 14, 26, 11, 19);
        });
    }

    private static void Open(SKCanvas c, Tone skin)
    {
        using var palm = Shape.Svg("M-7,-6 C-11,2 -13,10 -12,18 C-8,25 8,25 12.5,16 C14,9 12,1 8,-6Z");
        var fingers = new[]
        {
            Ribbon.Of(-8, 15, 4.3f, -12, 27, 4, -14, 39, 2.8f), Ribbon.Of(-1.6f, 17, 4.3f, -2.4f, 31, 4, -1, 44, 2.8f), Ribbon.Of(5, 16, 4.2f, 8, 29, 3.9f, 11, 41, 2.7f),
            Ribbon.Of(10, 12, 3.8f, 16, 22, 3.5f, 21, 31, 2.4f), Ribbon.Of(-7, 4, 4.8f, -18, 9, 4.3f, -26, 18, 3),
        };
        foreach (var part in fingers.Append(palm)) Studio.Outline(c, part, skin, Line);
        foreach (var part in fingers) c.Skin(part, skin, .4f);
        c.Skin(palm, skin, 0);
        c.Fold(skin, .8f, -8, 8, -3, 13, 5, 12);
        foreach (var part in fingers) part.Dispose();
    }

    private static void Finger(SKCanvas c, Tone skin, params float[] xyw)
    {
        using var finger = Ribbon.Of(xyw);
        c.Skin(finger, skin, Line * .8f);
    }
}
