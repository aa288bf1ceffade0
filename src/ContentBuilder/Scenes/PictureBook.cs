using ContentBuilder.Art;
using ContentBuilder.Illustrations;
using ContentBuilder.Places;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The pictures outside the atlases that are painted one by one. Most places are described in "content/Places" instead.</summary>
internal static class PictureBook
{
    private static readonly (string Name, Tone Tone)[] Colors =
        [("red", Palette.Red), ("yellow", Palette.Yellow), ("green", Palette.Green), ("blue", Palette.Blue), ("purple", Palette.Purple), ("neutral", Palette.Stone)];

    public static readonly Picture[] All =
    [
        new("town", TownGround.Width, 1280, TownGround.Paint),
        new("outside", TownGround.Width, 1280, TownGround.PaintOutside),
        .. Chapter(1, MeadowMap.Paint), .. Chapter(2, WoodMap.Paint), .. Chapter(3, MineMap.Paint),
        .. StoryPictures.All(),
        .. Veils.All(),
        .. MagicCard.All(),
        .. TournamentStage.Strips,
        .. Parade.All.SelectMany(static parade => parade.Pictures), Parade.LostStreet,
        .. Stall.All.Select(static stall => stall.Picture),
        .. Colors.Select(static color => new Picture($"unit_info_{color.Name}_bg", 720, 1280, c => Wallpaper.Page(c, color.Tone))),
        .. Colors.Select(static color => new Picture($"unit_info_{color.Name}_center_bg", 720, 620, c => Wallpaper.Stage(c, color.Tone)) { IsCutOut = true }),
        GuildHouse.Picture, .. WarLand.All,
        .. LegendRooms.Pictures,
        .. Doorway.All,
        LanternNight.Hill, .. LegendSkies.All,
        ThimbleLane.Picture,
        Crossroads.Picture,
        .. Wilds.WildSprites.Pictures,
        Bedding.Blanket,
        .. Kit.LeagueCrest.All,
        .. IllustrationBook.CutIns,
        new("icon", 64, 64, static c => c.At(32, 33, 0.62f, () => Kit.Tokens.Lantern(c))) { IsCutOut = true },
    ];

    /// <summary>A chapter's map comes as three strips, one below the other.</summary>
    private static IEnumerable<Picture> Chapter(int number, Action<SKCanvas> paint)
    {
        const float Strip = Walk.Height / 3;
        return Enumerable.Range(0, 3).Select(i => new Picture($"bg_chapter_{number:000}_{i + 1:00}", Walk.Width, Strip, c =>
        {
            c.Translate(0, -i * Strip);
            paint(c);
        }));
    }

    /// <summary>These and the places that the content folder describes.</summary>
    public static IEnumerable<Picture> With(ContentFolder content) => PlaceBook.Read(content.Files("Places", "*.txt")).SelectMany(static place => place.Pictures).Concat(All);
}
