using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>People, messages and settings.</summary>
internal static class SocialIcons
{
    public static readonly Icon[] All =
    [
        new("mail", Mail),
        new("mail_open", MailOpen),
        new("notice", Megaphone),
        new("chat", Chat),
        new("friend", c => Person(c, Palette.Blue)),
        new("friend_add", FriendAdd),
        new("settings", Settings),
        new("language", Globe),
        new("bell", Bell),
        new("music", Music),
        new("picture", Picture),
        new("camera", Camera),
        new("lock", c => c.At(0, 6, 1.65f, () => Lock(c))),
        new("gem_lock", c => c.At(0, 6, 1.65f, () => Lock(c, Palette.Purple))),
        new("crown", Crown),
        new("medal", Medal),
        new("thumb", Thumb),
        new("eye", Eye),
        new("speed", Speed),
        new("wifi", Wifi),
        new("heart", Heart),
        new("help", Help),
        new("fire", Fire),
        new("sleep", Sleep),
    ];

    public static void Person(SKCanvas c, Tone t)
    {
        using (var body = Shape.Svg("M-36,40 C-38,8 -18,0 0,0 C18,0 38,8 36,40 C20,46 -20,46 -36,40Z")) c.Toy(body, t, 4.5f, 10);
        c.Toy(Shape.Oval(0, -18, 24, 25), Tone.Skin("#FFD3AE"), 4.5f, 8);
        using (var hair = Shape.Svg("M-26,-12 C-32,-40 -16,-50 2,-50 C24,-50 32,-32 26,-12 C20,-16 16,-22 12,-28 C2,-20 -14,-18 -26,-12Z")) c.Toy(hair, Tone.Of("#8A4B2A"), 4, 6);
        foreach (float x in new[] { -8f, 9f }) c.Flat(Shape.Oval(x, -12, 3.4f, 4.4f), Palette.Ink);
    }

    /// <summary>A magnifying glass: somebody is being looked for.</summary>
    public static void Lens(SKCanvas c)
    {
        c.At(18, 20, 1, () =>
        {
            c.Toy(Shape.Box(-2, -8, 36, 16, 8), Palette.Red, 4, 6, .4f);
            c.Toy(Shape.Box(-6, -6, 12, 12, 4), Palette.Gold, 3, 3);
        }, 45);
        c.Toy(Shape.Oval(-8, -8, 34, 34), Palette.Gold, 4.5f, 6, .3f);
        using var glass = Shape.Oval(-8, -8, 24, 24);
        c.Toy(glass, Palette.Blue with { Base = Palette.Blue.Light }, 3);
        c.Inside(glass, () => c.Line("M-30,2 L0,-30 M-16,12 L14,-20", Palette.Snow.Light.Fade(.7f), 6));
    }

    private static void Mail(SKCanvas c)
    {
        c.Toy(Shape.Box(-44, -30, 88, 62, 11), Palette.Cream, 4.5f, 9);
        c.Line("M-38,26 L-12,2 M38,26 L12,2", Palette.Cream.Deep, 4.5f);
        using (var flap = Shape.Round(8, (-42, -28), (42, -28), (0, 10))) c.Toy(flap, Palette.Cream, 4);
        c.Toy(Shape.Oval(0, 6, 13, 13), Palette.Red, 3.4f, 0, .6f);
    }

    private static void MailOpen(SKCanvas c)
    {
        c.Toy(Shape.Round(8, (-44, -8), (0, -44), (44, -8), (44, 20), (-44, 20)), Palette.Cream with { Base = Palette.Cream.Shade }, 4.5f, 6);
        c.Toy(Shape.Box(-32, -30, 64, 52, 6), Palette.Snow, 3.6f, 5);
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .62f, .62f, 0, -10)) c.Flat(heart, Palette.Red.Base);
        using (var pocket = Shape.Round(9, (-44, -8), (0, 20), (44, -8), (44, 42), (-44, 42))) c.Toy(pocket, Palette.Cream, 4.5f, 8);
        c.Line("M-38,37 L-10,17 M38,37 L10,17", Palette.Cream.Deep, 4.5f);
    }

    private static void Megaphone(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        c.Toy(Shape.Round(5, (-22, 10), (-6, 10), (-2, 42), (-18, 42)), Palette.Wood, 4.2f);
        using (var horn = Shape.Round(9, (-34, -14), (26, -38), (26, 38), (-34, 14))) c.Toy(horn, Palette.Red, 4.5f, 11);
        c.Toy(Shape.Box(-44, -16, 18, 32, 8), Palette.Cream, 4.2f, 6);
        c.Toy(Shape.Oval(27, 0, 11, 39), Palette.Cream, 4.5f, 6);
        c.Flat(Shape.Oval(28, 0, 5.4f, 28), Palette.Red.Deep);
    }, -16);

    private static void Chat(SKCanvas c)
    {
        using (var back = Shape.Join(Shape.Box(-16, -10, 64, 44, 18), Shape.Round(4, (22, 26), (44, 26), (42, 48)))) c.Toy(back, Palette.Green, 4.5f, 8);
        using (var front = Shape.Join(Shape.Box(-48, -42, 76, 52, 20), Shape.Round(4, (-36, 2), (-12, 2), (-34, 28)))) c.Toy(front, Palette.Snow with { Line = Palette.Blue.Line }, 4.5f, 8);
        foreach (float x in new[] { -28f, -10f, 8f }) c.Flat(Shape.Oval(x, -16, 5.6f, 5.6f), Palette.Blue.Shade);
    }

    private static void FriendAdd(SKCanvas c)
    {
        c.At(-8, 0, .94f, () => Person(c, Palette.Blue));
        using var plus = Shape.Move(Shape.Svg(Marks.Cross), 0, 0, .9f, .9f, 28, 24);
        c.Rim(plus, SKColors.White, 14);
        c.Toy(plus, Palette.Green, 3.4f, 6);
    }

    private static void Settings(SKCanvas c)
    {
        using (var teeth = Shape.Star(0, 0, 48, 36, 8, 6)) c.Toy(teeth, Palette.Steel, 4.5f, 9);
        c.Toy(Shape.Oval(0, 0, 21, 21), Palette.Blue, 4, 6);
        c.Toy(Shape.Oval(0, 0, 9, 9), Palette.Cream, 3);
    }

    private static void Globe(SKCanvas c)
    {
        using var ball = Shape.Oval(0, 0, 42, 42);
        c.Toy(ball, Palette.Blue, 4.5f, 12);
        c.Inside(ball, () => c.Flat(Shape.Svg("M-40,-14 C-30,-36 -10,-42 -4,-30 C0,-20 -14,-16 -10,-6 C-8,4 -22,4 -24,14 C-28,24 -40,10 -40,-14Z M8,-40 C22,-40 40,-22 42,-6 C34,0 26,-8 20,-2 C10,6 26,14 20,26 C12,40 2,28 4,18 C6,8 -4,6 2,-6 C8,-16 4,-28 8,-40Z"), Palette.Green.Base));
        c.Gloss(ball, .5f);
    }

    private static void Bell(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 34, 12, 11), Palette.Red, 4);
        c.Toy(Shape.Oval(0, -40, 8, 8), Palette.Gold, 4);
        using (var bell = Shape.Svg("M0,-42 C24,-42 28,-20 30,2 C32,14 42,18 44,28 C44,34 -44,34 -44,28 C-42,18 -32,14 -30,2 C-28,-20 -24,-42 0,-42Z")) c.Toy(bell, Palette.Gold, 4.5f, 11, .4f);
        c.Line("M-38,22 C-12,27 12,27 38,22", Palette.Gold.Deep, 4);
    }

    private static void Music(SKCanvas c)
    {
        c.Toy(Shape.Round(4, (-18, -36), (34, -46), (34, -24), (-18, -14)), Palette.Purple, 4.2f, 6);
        c.Toy(Shape.Box(-20, -32, 9, 62, 4), Palette.Purple, 4.2f);
        c.Toy(Shape.Box(27, -40, 9, 60, 4), Palette.Purple, 4.2f);
        foreach (var (x, y) in new[] { (-25f, 30f), (22f, 20f) }) c.At(x, y, 1, () => c.Toy(Shape.Oval(0, 0, 18, 14), Palette.Purple, 4.5f, 7), -18);
    }

    private static void Picture(SKCanvas c)
    {
        c.Toy(Shape.Box(-44, -36, 88, 72, 10), Palette.Gold, 4.5f, 6);
        using var view = Shape.Box(-34, -26, 68, 52, 5);
        c.Fade(view, SKColor.Parse("#58B8FF"), SKColor.Parse("#C8F0FF"));
        c.Inside(view, () =>
        {
            c.Flat(Shape.Oval(16, -12, 8, 8), Palette.Yellow.Base);
            c.Flat(Shape.Oval(-18, 34, 32, 30), Palette.Green.Base);
            c.Flat(Shape.Oval(22, 36, 30, 24), Palette.Green.Shade);
        });
        c.Rim(view, Palette.Gold.Line, 3);
    }

    private static void Camera(SKCanvas c)
    {
        c.Toy(Shape.Box(-20, -38, 40, 22, 8), Palette.Navy, 4.5f, 5);
        c.Toy(Shape.Box(-44, -26, 88, 64, 14), Palette.Red, 4.5f, 10);
        c.Toy(Shape.Oval(0, 6, 25, 25), Palette.Cream, 4.2f, 6);
        c.Toy(Shape.Oval(0, 6, 16, 16), Palette.Blue, 3.4f, 6, .9f);
        c.Flat(Shape.Box(26, -18, 11, 8, 3), Palette.Yellow.Light);
    }

    public static void Lock(SKCanvas c, Tone? tone = null)
    {
        var t = tone ?? Palette.Gold;
        const string Shackle = "M-11,-4 L-11,-12 C-11,-27 11,-27 11,-12 L11,-4";
        c.Line(Shackle, Ink.Mix(t.Line, Palette.Steel.Line, .5f), 13);
        c.Line(Shackle, Palette.Steel.Base, 7);
        c.Toy(Shape.Box(-20, -6, 40, 32, 10), t, 3.4f, 7, .4f);
        c.Flat(Shape.Oval(0, 7, 4.6f, 4.6f), t.Line);
        c.Flat(Shape.Limb(0, 8, 2, 0, 16, 2.6f), t.Line);
    }

    public static void Crown(SKCanvas c)
    {
        using (var crown = Shape.Round(7, (-42, -20), (-20, -2), (0, -42), (20, -2), (42, -20), (34, 34), (-34, 34))) c.Toy(crown, Palette.Gold, 4.5f, 9, .3f);
        foreach (var (x, y) in new[] { (-42f, -22f), (0f, -40f), (42f, -22f) }) c.Toy(Shape.Oval(x, y, 6.5f, 6.5f), Palette.Gold, 3.2f);
        c.Toy(Shape.Oval(0, 16, 9, 10), Palette.Red, 3, 0, .8f);
        foreach (float x in new[] { -21f, 21f }) c.Toy(Shape.Oval(x, 18, 6, 7), Palette.Blue, 2.6f, 0, .8f);
    }

    public static void Medal(SKCanvas c)
    {
        foreach (float s in new[] { -1f, 1f }) c.Toy(Shape.Round(4, (s * 4, 4), (s * 24, -2), (s * 30, 42), (s * 17, 34), (s * 8, 44)), Palette.Red, 4.2f, 5);
        using (var edge = Shape.Star(0, -12, 35, 31, 14, 4)) c.Toy(edge, Palette.Gold, 4.5f, 8);
        using var star = Shape.Star(0, -11, 21, 10.5f, 5, 4);
        c.Toy(star, Palette.Cream, 3);
    }

    private static void Thumb(SKCanvas c)
    {
        c.Toy(Shape.Box(-46, -8, 24, 50, 7), Palette.Blue, 4.5f, 6);
        using var hand = Shape.Svg("M-20,-4 C-10,-10 -4,-24 -4,-38 C-2,-50 16,-48 16,-32 C16,-22 14,-14 12,-10 L34,-10 C46,-10 46,6 38,8 C44,12 42,22 35,23 C38,28 34,36 28,36 C28,42 24,44 16,44 L-4,44 C-12,44 -16,40 -20,38Z");
        c.Toy(hand, Tone.Skin("#FFD3AE"), 4.5f, 10);
        c.Line("M22,8 L37,8 M20,23 L34,23 M18,36 L28,36", Tone.Skin("#FFD3AE").Deep, 3.6f);
    }

    private static void Eye(SKCanvas c)
    {
        using var eye = Shape.Svg("M-46,0 C-28,-34 28,-34 46,0 C28,34 -28,34 -46,0Z");
        c.Toy(eye, Palette.Snow, 4.5f, 8);
        c.Toy(Shape.Oval(0, 0, 20, 20), Palette.Blue, 3.4f, 6);
        c.Flat(Shape.Oval(0, 0, 9, 9), Palette.Ink);
        c.Flat(Shape.Oval(-6, -7, 5, 5), SKColors.White);
    }

    private static void Speed(SKCanvas c)
    {
        foreach (float x in new[] { -22f, 16f }) c.Toy(Shape.Round(8, (x - 18, -36), (x + 26, 0), (x - 18, 36)), Palette.Yellow, 4.5f, 9, .4f);
    }

    private static void Wifi(SKCanvas c)
    {
        const string Waves = "M-40,-12 C-18,-36 18,-36 40,-12 M-25,6 C-11,-10 11,-10 25,6";
        c.Line(Waves, Palette.Blue.Line, 19);
        c.Line(Waves, Palette.Blue.Base, 10);
        c.Toy(Shape.Oval(0, 26, 11, 11), Palette.Blue, 4.5f);
    }

    private static void Heart(SKCanvas c)
    {
        using var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, 1.95f, 1.95f, 0, 3);
        c.Toy(heart, Palette.Red, 5, 12);
        c.Line("M-31,-14 C-31,-22 -26,-28 -19,-29", SKColors.White, 7);
    }

    private static void Help(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 42, 42), Palette.Blue, 4.5f, 11);
        const string Hook = "M-14,-12 C-14,-32 15,-32 15,-11 C15,1 1,1 1,12";
        c.Line(Hook, Palette.Blue.Line, 16);
        c.Flat(Shape.Oval(1, 25, 9, 9), Palette.Blue.Line);
        c.Line(Hook, SKColors.White, 8.5f);
        c.Flat(Shape.Oval(1, 25, 5.4f, 5.4f), SKColors.White);
    }

    private static void Fire(SKCanvas c)
    {
        using (var flame = Shape.Move(Shape.Svg(Marks.Flame), 0, 0, 1.95f, 1.95f)) c.Toy(flame, Palette.Red, 5, 11);
        using var core = Shape.Move(Shape.Svg(Marks.Flame), 0, 0, 1.05f, 1.05f, 0, 18);
        c.Toy(core, Palette.Yellow, 0, 7);
    }

    public static void Sleep(SKCanvas c)
    {
        using (var moon = Shape.Move(Shape.Svg(Marks.Moon), 0, 0, 1.95f, 1.95f, -4, 2)) c.Toy(moon, Palette.Yellow, 5, 11);
        foreach (var (x, y, s) in new[] { (18f, 2f, 1f), (32f, -22f, .74f) })
            c.At(x, y, s, () =>
            {
                c.Line("M-9,-9 L9,-9 L-9,10 L9,10", Palette.Blue.Line, 13);
                c.Line("M-9,-9 L9,-9 L-9,10 L9,10", SKColors.White, 6.4f);
            });
    }
}
