using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Where guilds meet: the valley between both castles, and the land on which every member has a castle. Blue is at home, red is the other side.</summary>
internal static class WarLand
{
    private const float Lane = 216;

    public static readonly Picture[] All =
    [
        new("guild_valley", 720, 1280, Valley),
        new("field_castle", 720, 640, Gate),
        new("field_castle_night", 720, 640, GateAtNight),
        .. new[] { ("day", false), ("night", true) }.SelectMany(static time => new[] { ("", 0), ("_top", 1), ("_bottom", 2) }.Select(part =>
            new Picture($"guild_field_{time.Item1}{part.Item1}", 720, Lane, c => Field(c, part.Item2, time.Item2)))),
    ];

    private static void Valley(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 1280);
        Scenery.Sky(c, area, 360, 250);
        foreach (var (x, y, s, flip) in new[] { (120f, 200f, .7f, false), (610f, 240f, .8f, true), (380f, 320f, .45f, false) }) Scenery.Cloud(c, x, y, s, .3f, flip);
        Scenery.CloudSea(c, 500, 130, 90, 15, .4f);
        Scenery.Hill(c, "M-30,640 C80,520 200,540 360,620 C520,540 640,520 750,640 L750,900 L-30,900Z", Scenery.Far("#86DB86", .35f));
        Scenery.Hill(c, "M-30,560 C90,540 250,590 330,720 L330,900 L-30,900Z", Scenery.Far("#8ED8A0", .08f));
        Scenery.Hill(c, "M750,560 C630,540 470,590 390,720 L390,900 L750,900Z", Scenery.Far("#C8D878", .08f));
        c.At(148, 596, 1, () => Stronghold(c, Palette.Blue));
        c.At(572, 596, 1, () => Stronghold(c, Palette.Red));
        Scenery.Hill(c, "M-30,720 C120,660 260,700 360,730 C460,700 600,660 750,720 L750,1320 L-30,1320Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(0, 740, 720, 1280), 31, 120);
        foreach (string from in new[] { "M150,694 C160,800 210,850 300,930", "M570,694 C560,800 510,850 420,930" })
        {
            c.Line(from, Tone.Of("#C99A58").Base, 44);
            c.Line(from, Tone.Of("#F4DCA0").Base, 36);
        }
        using (var ring = Shape.Oval(360, 950, 236, 62))
        {
            c.Rim(ring, Tone.Of("#C99A58").Base, 10);
            c.Fade(ring, Tone.Of("#F4DCA0").Light, Tone.Of("#F4DCA0").Base);
        }
        foreach (var (x, y, s) in new[] { (34f, 800f, 1f), (690f, 806f, 1f), (40f, 1060f, 1.3f), (690f, 1070f, 1.3f) }) Scenery.Bush(c, x, y, s);
        foreach (var (x, y, s) in new[] { (20f, 700f, .7f), (704f, 704f, .7f) }) Scenery.Tree(c, x, y, s);
        Scenery.Sunlight(c, area, 360, 250);
    }

    /// <summary>Before the gate, where one attacks and where one defends. Its roofs belong to neither side.</summary>
    private static void Gate(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 640);
        var wall = Tone.Of("#FFE0A6") with { Light = SKColor.Parse("#FFF6D6"), Line = SKColor.Parse("#A8683C") };
        Scenery.Sky(c, area, 560, 70);
        foreach (var (x, y, s, flip) in new[] { (110f, 96f, .6f, false), (640f, 150f, .7f, true) }) Scenery.Cloud(c, x, y, s, .3f, flip);
        c.At(0, 54, 1, () =>
        {
            Scenery.Hill(c, "M-30,250 C120,180 250,200 360,240 C480,190 620,180 750,250 L750,420 L-30,420Z", Scenery.Far("#86DB86", .35f));
            c.Toy(Shape.Round(6, (-30, 214), (750, 214), (750, 330), (-30, 330)), wall, 3, 12);
            for (int i = 0; i < 17; i++) c.Toy(Shape.Box(-12 + i * 44, 194, 28, 30, 5), wall, 2.8f, 6);
            for (int i = 0; i < 26; i++) c.Flat(Shape.Box(i * 31 - i % 3 * 9, 236 + i % 4 * 20, 22, 11, 4), wall.Shade.Fade(.35f));
            c.At(360, 214, .86f, () => Stronghold(c, Palette.Purple));
            foreach (float x in new[] { 96f, 624f }) c.At(x, 236, .8f, () => Scenes.Room.Banner(c, 0, -22, Palette.Purple));
            Scenery.Hill(c, "M-30,318 C140,296 260,312 360,314 C470,312 600,296 750,318 L750,700 L-30,700Z", Scenery.Meadow);
            c.Flat(Shape.Svg("M326,312 C310,380 214,450 150,700 L570,700 C506,450 410,380 394,312Z"), Tone.Of("#C99A58").Base.Fade(.55f), 3);
            c.Flat(Shape.Svg("M332,312 C318,380 226,450 166,700 L554,700 C494,450 402,380 388,312Z"), Tone.Of("#F4DCA0").Base);
            Scenery.Turf(c, new SKRect(0, 330, 150, 640), 12, 34);
            Scenery.Turf(c, new SKRect(570, 330, 720, 640), 13, 34);
            foreach (var (x, y, s) in new[] { (40f, 352f, .8f), (684f, 350f, .8f), (226f, 334f, .5f), (500f, 334f, .5f) }) Scenery.Bush(c, x, y, s);
        });
        Scenery.Sunlight(c, area, 560, 70);
    }

    /// <summary>The same in moonlight. Somebody is at home.</summary>
    private static void GateAtNight(SKCanvas c)
    {
        Gate(c);
        using (var dusk = new SKPaint { Color = SKColor.Parse("#8298FF"), BlendMode = SKBlendMode.Multiply }) c.DrawRect(0, 0, 720, 640, dusk);
        c.Halo(560, 70, 120, Palette.Sun, .5f);
        c.Flat(Shape.Oval(560, 70, 40, 40), Tone.Of("#FFF0B8").Light);
        var random = new Random(5);
        for (int i = 0; i < 16; i++) c.Halo(random.Next(720), random.Next(150), 5 + random.Next(5), SKColors.White, .9f);
        foreach (float x in new[] { 300f, 420f }) c.Halo(x, 296, 46, Palette.Sun, .85f);
        c.Halo(360, 350, 74, Palette.Sun, .6f);
    }

    /// <summary>A guild's castle, with its feet at (0, 0). The guild's mark hangs over the gate.</summary>
    private static void Stronghold(SKCanvas c, Tone t)
    {
        var wall = Tone.Of("#FFE0A6") with { Light = SKColor.Parse("#FFF6D6"), Line = SKColor.Parse("#A8683C") };
        c.Ground(0, 120, 330, .35f);
        foreach (float side in new[] { -1f, 1f }) Tower(side * 104, -40, 60, 176);
        Tower(0, -110, 78, 150);
        c.Toy(Shape.Round(6, (-104, -30), (104, -30), (108, 128), (-108, 128)), wall, 3.4f, 12);
        for (int i = 0; i < 6; i++) c.Toy(Shape.Box(-98 + i * 34, -48, 24, 28, 5), wall, 3, 6);
        foreach (float x in new[] { -70f, 70f }) Town.Window(c, x, 30, 24, 36);
        Town.Door(c, 0, 128, 58, 84);

        void Tower(float x, float top, float width, float height)
        {
            c.Toy(Shape.Round(5, (x - width / 2, top), (x + width / 2, top), (x + width / 2 + 3, top + height), (x - width / 2 - 3, top + height)), wall, 3.4f, 11);
            Town.Window(c, x, top + 44, width * .32f, 34);
            using (var roof = Shape.Svg($"M{x - width * .68f},{top + 8} Q{x - width * .1f},{top - width * .5f} {x},{top - width * 1.15f} Q{x + width * .1f},{top - width * .5f} {x + width * .68f},{top + 8} Q{x},{top + 22} {x - width * .68f},{top + 8}Z")) Town.Roof(c, roof, t, 15);
            Town.Flag(c, x, top - width * 1.12f, t, .9f);
        }
    }

    /// <summary>One lane of the battlefield. Lanes lie below each other without a seam; the first ends in hills, the last in bushes.</summary>
    private static void Field(SKCanvas c, int part, bool isNight)
    {
        var (ours, theirs, far) = isNight
            ? (Tone.Of("#3C86A8"), Tone.Of("#8A62B4"), Tone.Of("#4C5BB4"))
            : (Tone.Of("#8EDC74"), Tone.Of("#F6CE74"), Tone.Of("#9CE0C8"));
        const string River = "M360,-108 C388,-72 388,-36 360,0 C332,36 332,72 360,108 C388,144 388,180 360,216 C332,252 332,288 360,324";
        c.DrawRect(new SKRect(0, 0, 720, Lane), Ink.Fill(ours.Base));
        c.Flat(Shape.Svg(River + " L740,324 L740,-108Z"), theirs.Base);
        var random = new Random(7);
        for (int i = 0; i < 12; i++)
        {
            float x = 40 + i * 58, y = 22 + random.Next(164);
            var land = x < 360 ? ours : theirs;
            c.Flat(Shape.Oval(x, y, 46 + random.Next(26), 12), land.Light.Fade(.35f), 7);
            Scenery.Tuft(c, x + 24, 196 - y, .55f, land);
        }
        c.Line(River, Palette.Ink.Fade(.2f), 56, 5);
        c.Line(River, isNight ? Tone.Of("#C8B8E8").Base : SKColor.Parse("#FFF3C8"), 42);
        c.Line(River, isNight ? SKColor.Parse("#2C5CC8") : SKColor.Parse("#2FA0F0"), 32);
        c.Line(River, SKColor.Parse("#8BE0FF").Fade(isNight ? .5f : .9f), 8);
        if (part == 1) Scenery.Hill(c, "M-20,-20 L-20,30 C100,4 220,34 330,16 L390,16 C500,34 620,4 740,30 L740,-20Z", far);
        if (part == 2) foreach (var (x, s) in new[] { (30f, 1f), (130f, .8f), (236f, .7f), (484f, .7f), (590f, .8f), (696f, 1f) }) Scenery.Bush(c, x, Lane + 8, s, isNight ? "#3A7C8C" : "#4FBB45");
        if (isNight) for (int i = 0; i < 7; i++) c.Halo(50 + random.Next(620), 20 + random.Next(170), 9, Palette.Sun, .9f);
    }
}
