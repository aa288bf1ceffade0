using ContentBuilder.Art;
using ContentBuilder.Atlases;

namespace ContentBuilder.Scenes;

/// <summary>Heroes and bosses of six stars are not presented in their element's colour, but each in one of their own.</summary>
internal static class LegendRooms
{
    private static readonly (string Name, Tone Tone)[] Rooms =
    [
        Room(10, "#FFA62E"), Room(23, "#22C4CC"), Room(25, "#D862E0"), Room(152, "#D8509E"), Room(154, "#3A82B8"), Room(155, "#5F64D0"),
    ];

    public static IEnumerable<Picture> Pictures => Rooms.SelectMany(static room => new Picture[]
    {
        new($"{room.Name}_bg", 720, 1280, c => Wallpaper.Page(c, room.Tone)),
        new($"{room.Name}_center_bg", 720, 620, c => Wallpaper.Stage(c, room.Tone)) { IsCutOut = true },
    });

    public static IEnumerable<Sprite> Floors => Rooms.Select(static room => new Sprite($"{room.Name}_floor", 400, 130, c => c.At(200, 56, 1, () => Wallpaper.Floor(c, Palette.Gold))));

    private static (string, Tone) Room(int resourceId, string color) => ($"unit_info_u{resourceId:000}", Tone.Of(color));
}
