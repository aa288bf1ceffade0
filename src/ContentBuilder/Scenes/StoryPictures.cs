using ContentBuilder.Art;
using ContentBuilder.Films;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What stands behind the speakers of a story: the town as the film shows it. The other places are in "content/Places/stories.txt".</summary>
internal static class StoryPictures
{
    private const float Skyline = 420;

    public static IEnumerable<Picture> All() =>
    [
        Screen("town", static c => Props.PaintTown(isLit: false).Draw(c)),
        Screen("town_dark", static c => Props.AtNight(c, Props.PaintTown(isLit: false), Skyline, Props.TownSun)),
        Screen("town_lit", static c => new FriendlyNight(new Props()).Draw(c, 0)),
        new("talk_think", 712, 268, static c => Speech.Think(c, 712, 268)) { IsCutOut = true },
        new("talk_shout", 712, 268, static c => Speech.Shout(c, 712, 268)) { IsCutOut = true },
        new("story_wick", 380, 380, static c => new Props().Wick.Draw(c, new SKPoint(190, 190), 2.3f)) { IsCutOut = true },
        new("story_lamp", 160, 160, static c => c.At(80, 80, 1.3f, () => Tokens.Lantern(c))) { IsCutOut = true },
    ];

    private static Picture Screen(string name, Action<SKCanvas> paint) => new($"story_{name}", Shot.Width, Shot.Height, paint);
}
