using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Buildings that stand on the landscape of the town and outside it. Their pivot is the threshold. The game's name hangs above them.</summary>
internal static class TownSprites
{
    public static IEnumerable<Sprite> All() =>
    [
        Castle("castle", isLit: true),
        Castle("castle_dark", isLit: false),
        Building("tavern", 350, 300, Shops.Tavern),
        Building("guild", 350, 280, Shops.Guild),
        Building("shop", 350, 250, Shops.Store),
        Building("library", 320, 270, Shops.Library),
        Building("flea_market", 290, 230, Shops.Market),
        Building("expedition", 270, 280, Shops.Dock),
        Building("fate", 230, 220, Shops.Wagon),
        Building("ranking", 190, 220, Shops.Monument),
        Building("tower", 190, 440, Town.Tower),
        Building("league", 310, 220, Landmarks.Arena),
        Building("advent", 310, 270, Landmarks.MothTent),
        Building("sky_island", 290, 290, Landmarks.KiteIsland),
        Building("lamp", 80, 150, static c => Town.Lamp(c)),
        Building("balloon", 150, 210, Town.Balloon),
        // What moves at the tavern lies over its like on the house.
        new("tavern_door", 50, 66, static c => Town.DoorLeaf(c, 25, 62, 40, 58)),
        new("tavern_indoors", 50, 66, static c => Town.Indoors(c, 25, 62, 40, 58)),
        new("tavern_mug", 46, 46, static c => Shops.SignFace(c, 23, 23, PlaceIcons.Tavern)),
        Sprite.Icon("town_bird", 72, Scenes.Bird.Glide),
        .. StageSigns.All(),
        Title("logo", "Lantern", "rise"),
        Title("logo_kor", "랜턴", "라이즈", "KR"),
        Title("logo_cht", "燈起", "之鄉", "TC"),
        Title("logo_jpn", "ランタン", "ライズ", "JP"),
        Title("logo_chs", "灯起", "之乡", "SC"),
    ];

    private static Sprite Castle(string name, bool isLit) => Building(name, 400, 440, c =>
    {
        c.At(0, -60, .86f, () => Landmarks.GreatLantern(c, isLit));
        Town.Gate(c);
        Town.Bunting(c, -66, -196, 66, -196, 10);
    });

    /// <summary>The game's name in a language.</summary>
    private static Sprite Title(string name, string first, string second, string region = "JP") =>
        new(name, Logo.Width, Logo.Height, c => c.At(Logo.Width * .03f, Logo.Height * .04f, .94f, () => Lettering.AsIn(region, () => Logo.Paint(c, first, second))));

    private static Sprite Building(string name, float width, float height, Action<SKCanvas> paint)
    {
        // Shadows fall far to the lower right; what stays empty is cut off again.
        const float Below = 50, Beside = 70;
        return new($"building_{name}", width + 2 * Beside, height + Below, c => c.At(width / 2 + Beside, height, 1, () => paint(c))) { Pivot = new(.5f, height / (height + Below)) };
    }
}
