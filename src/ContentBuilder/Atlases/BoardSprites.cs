using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Everything that lies on the puzzle board, under the names that the board's rules build.</summary>
internal static class BoardSprites
{
    /// <summary>A cell is 98 units wide and a block a little smaller, but arrows, wings and shadows may reach over its edge.</summary>
    private const float Size = 112;

    /// <summary>Blocks in all colours: "itemblock_NAME_red".</summary>
    private static readonly (string Name, Action<SKCanvas, Element> Paint)[] Colored =
    [
        ("missile", PowerBlocks.Missile),
        ("magicbook", PowerBlocks.Book),
        ("bomb3", PowerBlocks.Bomb),
        ("reinforced", PowerBlocks.Reinforced),
        ("Butterfly", ThemeBlocks.Butterfly),
        ("skyisland_clown", ThemeBlocks.Clown),
        ("songpyeon", ThemeBlocks.RiceCake),
        ("pumpkin", ThemeBlocks.Pumpkin),
        ("egg", ThemeBlocks.Egg),
        ("Bible", ThemeBlocks.Bible),
        ("poison", ThemeBlocks.Poison),
        ("charm", ThemeBlocks.Charm),
        ("supplies", ThemeBlocks.Supplies),
        ("witch", ThemeBlocks.Witch),
        ("soldier", ThemeBlocks.Soldier),
        ("devilarrow", ThemeBlocks.DevilArrow),
        ("bag", ThemeBlocks.Bag),
    ];

    public static IEnumerable<Sprite> All()
    {
        foreach (var e in Enum.GetValues<Element>())
        {
            string color = e.ToString().ToLowerInvariant();
            yield return Block($"item_{e}", c => Blocks.Draw(c, e));
            yield return Block($"item_{e}_s1", c => Blocks.Arrow(c, e, upright: false));
            yield return Block($"item_{e}_s2", c => Blocks.Arrow(c, e, upright: true));
            yield return Block($"item_{e}_s3", c => PowerBlocks.ColorGem(c, e));
            yield return Block($"item_{e}_frame", c => PowerBlocks.Outline(c, e));
            foreach (var (name, paint) in Colored) yield return Block($"itemblock_{name}_{color}", c => paint(c, e));
            for (int stage = 0; stage < 3; stage++)
            {
                int age = stage;
                yield return Block($"itemblock_skyisland_fruit_{color}{stage + 1}", c => ThemeBlocks.Berry(c, e, age));
            }
            yield return Block($"itemblock_skyisland_fruit_{color}_light", c => c.Halo(0, 0, 54, Palette.Of(e).Light));
            yield return Sprite.Icon($"itemblock_li_attribute_{color}", 92, c => PowerBlocks.Symbol(c, e));
            yield return Sprite.Icon($"itemblock_mi_attribute_{color}", 46, c => PowerBlocks.Symbol(c, e));
            for (int health = 1; health <= 5; health++)
            {
                int layers = health;
                yield return Block($"itemblock_colorbox_{color}_{health}", c => Obstacles.Crate(c, layers, e));
            }
        }
        foreach (var sprite in Levels("itemblock_box_", 5, (c, health) => Obstacles.Crate(c, health))) yield return sprite;
        foreach (var sprite in Levels("itemblock_stone_", 3, Obstacles.Stone)) yield return sprite;
        foreach (var sprite in Levels("itemblock_oak_", 2, Obstacles.Log)) yield return sprite;
        foreach (var sprite in Levels("itemblock_swamp_", 2, Obstacles.Swamp)) yield return sprite;
        foreach (var sprite in Levels("itemblock_cobwebs_", 2, Obstacles.Web)) yield return sprite;
        foreach (var sprite in Levels("itemblock_chain_", 2, (c, health) => Obstacles.Chain(c, health))) yield return sprite;
        foreach (var sprite in Levels("item_Cannon", 4, Machines.Cannon)) yield return sprite;
        foreach (var sprite in Levels("item_GatlingGun", 4, Machines.Gatling)) yield return sprite;
        yield return Block("itemblock_chain_unbroken", c => Obstacles.Chain(c, 2, eternal: true));
        yield return Block("dummy_itemblock_rotating_cannon", Machines.Turret);
        yield return Block("dummy_itemblock_gold", c => c.At(0, 0, .9f, () => Icons.MoneyIcons.Coin(c, Palette.Gold, Icons.Marks.Star)));
        yield return Block("dummy_itemblock_itembox", c => c.At(0, 0, .92f, () => Icons.TreasureIcons.Gift(c, Palette.Red, Palette.Yellow)));
        foreach (var sprite in MovingParts()) yield return sprite;
        yield return Block("NoneBlockType", c => Tray.Cell(c, light: false));
        yield return Cell("UnusableCell_LTRB", Tray.Hole);
        yield return Block("itemblock_swamp_horizontal", c => Obstacles.SwampJoint(c, upright: false));
        yield return Block("itemblock_swamp_vertical", c => Obstacles.SwampJoint(c, upright: true));
        yield return Block("itemblock_swamp_4center", Obstacles.SwampMiddle);
        yield return Block("itemblock_devilarrow_missile", c => ThemeBlocks.DevilArrow(c, Element.Purple));
        yield return Block("s3_Light", c => c.Halo(0, 0, 54, SKColors.White));
        yield return Block("s3_Energy", c => c.Rim(Shape.Oval(0, 0, 44, 44), SKColors.White, 6, 2.4f));
        yield return Block("cat_hand", c => c.At(0, -4, .86f, () => Tray.Paw(c)));
        yield return new Sprite("board_frame", 92, 92, c => Tray.Frame(c, new SKRect(6, 6, 86, 84))) { Border = new(38) };
        yield return Cell("board_cell", c => Tray.Cell(c, light: false));
        yield return Cell("board_cell_light", c => Tray.Cell(c, light: true));
        yield return new Sprite("board_lit", 100, 100, c => Tray.Lit(c, new SKRect(14, 14, 86, 86))) { Border = new(42) };
    }

    /// <summary>What the blocks' clips move. It shares the blocks' atlas, so that the whole board is drawn in one go.</summary>
    private static IEnumerable<Sprite> MovingParts()
    {
        yield return Block("gun_carriage", c => Guns.Carriage(c, Palette.Wood));
        yield return Block("gun_carriage_rich", c => Guns.Carriage(c, Palette.Red));
        yield return Block("gun_carriage_snow", c => Guns.Carriage(c, Palette.Snow));
        yield return Block("gun_plinth", c => Guns.Plinth(c, Palette.Stone));
        yield return Block("gun_plinth_enemy", c => Guns.Plinth(c, Palette.Red));
        yield return Block("gun_cannon", c => Guns.Cannon(c, Palette.Steel, Palette.Gold));
        yield return Block("gun_turret", c => Guns.Cannon(c, Palette.Red, Palette.Cream));
        yield return Block("gun_mortar", Guns.Mortar);
        yield return Block("gun_enemy", Guns.Grumbler);
        yield return Block("gun_gatling", c => Guns.Gatling(c, Palette.Red, Palette.Gold));
        yield return Block("gun_gatling_rich", c => Guns.Gatling(c, Palette.Gold, Palette.Steel));
        yield return Block("gun_gatling_snow", c => Guns.Gatling(c, Palette.Snow, Palette.Blue));
        yield return Block("gun_bomb", Guns.Bomb);
        yield return Block("part_setting", Trimmings.Setting);
        yield return Sprite.Icon("part_flash", 72, Trimmings.Flash);
        yield return Sprite.Icon("part_flame", 44, Trimmings.Flame);
        yield return Sprite.Icon("part_twinkle", 44, Kit.Sparkles.Twinkle);
        yield return Sprite.Icon("part_puff", 56, Kit.Sparkles.Puff);
        yield return Sprite.Icon("part_bubble", 24, Trimmings.Bubble);
        yield return Sprite.Icon("part_chevron", 40, Trimmings.Chevron);
        yield return Sprite.Icon("part_counter", 46, Trimmings.Counter);
        yield return Sprite.Icon("part_shot", 44, Trimmings.Shot);
    }

    private static Sprite Block(string name, Action<SKCanvas> paint) => new(name, Size, Size, c => c.At(Size / 2, Size / 2, .94f, () => paint(c)));

    private static Sprite Cell(string name, Action<SKCanvas> paint) => new(name, 100, 100, c => c.At(50, 50, 1, () => paint(c)));

    private static IEnumerable<Sprite> Levels(string name, int count, Action<SKCanvas, int> paint) =>
        Enumerable.Range(1, count).Select(level => Block(name + level, c => paint(c, level)));
}
