using ContentBuilder.Art;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The ground of a league's lobby: the arena under that league's colours, and below it quiet room for the screen's panels.</summary>
internal static class LeagueHall
{
    private const float Width = 720, Height = 1280, Sand = 600;

    public static IEnumerable<Picture> All() =>
        Emblems.Leagues.Select(static (league, step) => new Picture($"leaguebg_{league.Name}", Width, Height, c => Paint(c, league.Tone, step)));

    private static void Paint(SKCanvas c, Tone tone, int step)
    {
        ArenaField.Paint(c);
        foreach (float x in new[] { 76f, 644f })
            c.At(x, 236, 1.3f, () => Insignia.Flag(c, tone, () => Emblems.League(c, tone, step)));
        c.At(0, Sand, 1, () => c.Inside(SKRect.Create(Width, Height - Sand), () => Wallpaper.Draw(c, tone, SKRect.Create(Width, Height - Sand), Width / 2, 0)));
        Panels.Card(c, new SKRect(-20, Sand - 10, Width + 20, Sand + 14), Palette.Gold, 8);
        Town.Bunting(c, 0, Sand + 14, Width, Sand + 14, 6);
    }
}
