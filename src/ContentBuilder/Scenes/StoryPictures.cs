using ContentBuilder.Art;
using ContentBuilder.Films;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What stands behind the speakers of a story: the town as the film shows it, and the battlefields from close by.</summary>
internal static class StoryPictures
{
    private const float Skyline = 420;

    public static IEnumerable<Picture> All() =>
    [
        Screen("town", static c => Props.PaintTown(isLit: false).Draw(c)),
        Screen("town_dark", static c => Props.AtNight(c, Props.PaintTown(isLit: false), Skyline, Props.TownSun)),
        Screen("town_lit", static c => new FriendlyNight(new Props()).Draw(c, 0)),
        Close("meadow", MeadowField.Paint),
        Screen("wood", Wood),
        Close("mine", CaveField.Paint),
        Close("island", IslandField.Paint),
        Close("tower", StairField.Paint),
        Close("parade", ParadeField.Paint),
        new("story_wick", 380, 380, static c => new Props().Wick.Draw(c, new SKPoint(190, 190), 2.3f)) { IsCutOut = true },
    ];

    private static Picture Screen(string name, Action<SKCanvas> paint) => new($"story_{name}", Shot.Width, Shot.Height, paint);

    private static Picture Close(string name, Action<SKCanvas> field) => Screen(name, c => Enlarge(c, field));

    /// <summary>The wood's own trees stand at the edges of its field, out of sight, so it gets nearer ones.</summary>
    private static void Wood(SKCanvas c)
    {
        Enlarge(c, DuskField.Paint);
        Scenery.Lit(c, SKColor.Parse("#9E82EE"), () =>
        {
            foreach (var (x, y, size, color) in new[] { (290f, 690f, 1.3f, "#5FCB9A"), (430f, 696f, 1.5f, "#FF9CC6"), (-10f, 800f, 2.9f, "#5FCB9A"), (735f, 810f, 3.1f, "#5FCB9A") })
                Scenery.Tree(c, x, y, size, color, false, 1.6f);
        });
        DuskField.Mushroom(c, 70, 830, 1.5f);
        DuskField.Mushroom(c, 660, 846, 1.2f);
    }

    /// <summary>A battlefield is half as high as the screen; its middle fills it.</summary>
    private static void Enlarge(SKCanvas c, Action<SKCanvas> field) => c.At(-Shot.Width / 2, 0, 2, () => field(c));
}
