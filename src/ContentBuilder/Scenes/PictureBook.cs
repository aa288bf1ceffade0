using ContentBuilder.Art;
using ContentBuilder.Figures.Portraits;

namespace ContentBuilder.Scenes;

/// <summary>All pictures outside the atlases. Battlefields are as high as the part of the screen above the board.</summary>
internal static class PictureBook
{
    private static readonly (string Name, Tone Tone)[] Colors =
        [("red", Palette.Red), ("yellow", Palette.Yellow), ("green", Palette.Green), ("blue", Palette.Blue), ("purple", Palette.Purple), ("neutral", Palette.Stone)];

    public static readonly Picture[] All =
    [
        new("field_meadow", 720, 640, MeadowField.Paint),
        new("field_wood", 720, 640, DuskField.Paint),
        new("field_mine", 720, 640, CaveField.Paint),
        new("field_island", 720, 640, IslandField.Paint),
        new("field_tower", 720, 640, StairField.Paint),
        new("field_arena", 720, 640, ArenaField.Paint),
        new("field_parade", 720, 640, ParadeField.Paint),
        new("town", TownGround.Width, 1280, TownGround.Paint),
        new("outside", TownGround.Width, 1280, TownGround.PaintOutside),
        new("room_tavern", 720, 1280, Room.Tavern.Paint),
        new("room_guild", 720, 1280, Room.Guild.Paint),
        new("room_library", 720, 1280, Room.Library.Paint),
        new("room_shop", 720, 1280, Room.Shop.Paint),
        .. Chapter(1, ChapterMap.Meadow), .. Chapter(2, ChapterMap.Wood), .. Chapter(3, ChapterMap.Mine),
        .. StoryPictures.All(),
        .. MagicCard.All(),
        .. LeagueHall.All(),
        .. Parade.All.SelectMany(static parade => parade.Pictures),
        .. Stall.All.Select(static stall => stall.Picture),
        .. Colors.Select(static color => new Picture($"bg_heroes_{color.Name}", 720, 1280, c => Wallpaper.Page(c, color.Tone))),
        .. Colors.Select(static color => new Picture($"unit_info_{color.Name}_bg", 720, 1280, c => Wallpaper.Page(c, color.Tone))),
        .. Colors.Select(static color => new Picture($"unit_info_{color.Name}_center_bg", 720, 620, c => Wallpaper.Stage(c, color.Tone))),
        .. LegendRooms.Pictures,
        .. CutIn.All(),
    ];

    /// <summary>A chapter's map comes as three strips, one below the other.</summary>
    private static IEnumerable<Picture> Chapter(int number, ChapterMap map)
    {
        const float Strip = ChapterMap.Height / 3;
        return Enumerable.Range(0, 3).Select(i => new Picture($"bg_chapter_{number:000}_{i + 1:00}", ChapterMap.Width, Strip, c =>
        {
            c.Translate(0, -i * Strip);
            map.Paint(c);
        }));
    }
}
