using ContentBuilder.Art;
using ContentBuilder.Atlases;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>Pictures of the places outside the town: the tower, the harbour of the balloons, the sky islands and the parade's street.</summary>
internal static class WildSprites
{
    public static IEnumerable<Sprite> All() =>
    [
        new("tower_floor_lit", 540, SnuffersStair.Storey, static c => Storey(c, true)),
        new("tower_floor_dark", 540, SnuffersStair.Storey, static c => Storey(c, false)),
        new("tower_top", 440, 540, static c => c.At(220, 534, 1, () => SnuffersStair.Top(c))) { Pivot = new(.5f, 534 / 540f) },
        new("tower_ground", 760, 760, static c => c.At(380, 160, 1, () => SnuffersStair.Ground(c))) { Pivot = new(.5f, 160 / 760f) },
        Cloud("dusk_cloud_1", 1.2f, "#FFC0DA", false), Cloud("dusk_cloud_2", .8f, "#E8B4F0", true), Cloud("day_cloud_1", 1.2f, null, false), Cloud("day_cloud_2", .8f, null, true),
        Balloon("common", Palette.Green), Balloon("normal", Palette.Blue), Balloon("rare", Palette.Purple),
        new("expedition_basket", 110, 66, static c => c.At(55, 58, 1, () => Balloons.Basket(c))) { Pivot = new(.5f, 58 / 66f) },
        new("expedition_berth", 300, 190, static c => c.At(150, 100, 1, () => Balloons.Berth(c))) { Pivot = new(.5f, 100 / 190f) },
        new("expedition_finds", 340, 170, static c => c.At(170, 124, 1, () => Balloons.Finds(c))) { Pivot = new(.5f, 124 / 170f) },
        new("expedition_view", 700, 236, static c => c.Inside(new SKRect(0, 0, 700, 236), () => Balloons.View(c, 700, 236))),
        new("isle_KiteIsle", 520, 560, static c => c.At(260, 320, 1, () => Isles.Kite(c))) { Pivot = new(.5f, 320 / 560f) },
        new("isle_BellflowerIsle", 520, 560, static c => c.At(260, 320, 1, () => Isles.Bellflower(c))) { Pivot = new(.5f, 320 / 560f) },
        new("isle_step", 160, 116, static c => c.At(80, 44, 1, () => Isles.Step(c, true))) { Pivot = new(.5f, 44 / 116f) },
        new("isle_step_off", 160, 116, static c => c.At(80, 44, 1, () => Isles.Step(c, false))) { Pivot = new(.5f, 44 / 116f) },
        new("isle_moon", 240, 240, static c => c.At(120, 120, 1, () => Isles.Moon(c))),
        new("parade_float", 480, 270, static c => c.At(240, 118, 1, () => ParadeGoods.Float(c))) { Pivot = new(.5f, 118 / 270f) },
        new("parade_wreck", 480, 270, static c => c.At(240, 118, 1, () => ParadeGoods.Wreck(c))) { Pivot = new(.5f, 118 / 270f) },
        new("parade_door", 320, 260, static c => c.At(160, 210, 1, () => ParadeGoods.OpenDoor(c))) { Pivot = new(.5f, 210 / 260f) },
        new("parade_pole", 120, 560, static c => c.At(60, 0, 1, () => ParadeGoods.Pole(c, 556))),
        new("parade_clock", 400, 400, static c => c.At(200, 200, 1, () => ParadeGoods.Clock(c))),
        new("parade_hand", 64, 180, static c => c.At(32, 152, 1, () => ParadeGoods.Hand(c))) { Pivot = new(.5f, 152 / 180f) },
        new("parade_disc", 268, 268, static c => c.Flat(Shape.Oval(134, 134, 132, 132), SKColors.White)),
        UiSprites.Sliced("notebook_page", 64, 64, new Border(26, 26, 26, 32), ParadeGoods.Page),
        UiSprites.Sliced("notebook_cover", 100, 100, new Border(44, 44, 44, 50), ParadeGoods.Cover),
        new("notebook_ring", 56, 36, static c => c.At(16, 2, 1, () => ParadeGoods.Ring(c))),
    ];

    public static readonly Picture[] Pictures =
    [
        new("tower_sky", 720, 1280, SnuffersStair.Sky),
        new("tower_sky_party", 720, 1280, TowerParty.Sky),
        new("expedition_harbour", 720, 1280, Balloons.Harbour),
        new("island_sky", 720, 1280, static c => Isles.Sky(c, false)),
        new("island_sky_night", 720, 1280, static c => Isles.Sky(c, true)),
        .. BlockGuides.All,
    ];

    /// <summary>Cut where the next storey begins.</summary>
    private static void Storey(SKCanvas c, bool isLit) => c.Inside(new SKRect(0, 0, 540, SnuffersStair.Storey), () => c.At(270, SnuffersStair.Storey, 1, () => SnuffersStair.Floor(c, isLit)));

    private static Sprite Balloon(string grade, Tone cloth) => new($"expedition_balloon_{grade}", 236, 296, c => c.At(118, 286, 1, () => Balloons.Balloon(c, cloth))) { Pivot = new(.5f, 286 / 296f) };

    private static Sprite Cloud(string name, float size, string? light, bool flip) => new(name, 260 * size, 146 * size, c =>
    {
        void Paint() => Scenery.Cloud(c, 130 * size, 98 * size, size, .1f, flip);
        if (light is null) Paint();
        else Scenery.Lit(c, SKColor.Parse(light), Paint);
    });
}
