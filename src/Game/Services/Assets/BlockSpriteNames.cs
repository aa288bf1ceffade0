using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Services.Assets;

/// <summary>The names of the blocks' sprites. What no rule names has the empty name, which shows nothing.</summary>
public static class BlockSpriteNames
{
    private static readonly ColorNames Plain = new("item_{1}");

    private static readonly Dictionary<BlockTypeExt, ColorNames> Colored = new()
    {
        [BlockTypeExt.Horizontal] = new("item_{1}_s1"),
        [BlockTypeExt.VenakaHorizontal] = new("item_{1}_s1"),
        [BlockTypeExt.Vertical] = new("item_{1}_s2"),
        [BlockTypeExt.VenakaVertical] = new("item_{1}_s2"),
        [BlockTypeExt.ColorGem] = new("item_{1}_s3"),
        [BlockTypeExt.Missile] = new("itemblock_missile_{0}"),
        [BlockTypeExt.Magicbook] = new("itemblock_magicbook_{0}"),
        [BlockTypeExt.ButterFly] = new("itemblock_Butterfly_{0}"),
        [BlockTypeExt.ColorBomb] = new("itemblock_bomb3_{0}"),
        [BlockTypeExt.ColorClown] = new("itemblock_skyisland_clown_{0}"),
        [BlockTypeExt.Reinforced] = new("itemblock_reinforced_{0}"),
        [BlockTypeExt.SongPyeon] = new("itemblock_songpyeon_{0}"),
        [BlockTypeExt.Pumpkin] = new("itemblock_pumpkin_{0}"),
        [BlockTypeExt.Egg] = new("itemblock_egg_{0}"),
        [BlockTypeExt.Bible] = new("itemblock_Bible_{0}"),
        [BlockTypeExt.Poison] = new("itemblock_poison_{0}"),
        [BlockTypeExt.Charm] = new("itemblock_charm_{0}"),
        [BlockTypeExt.Supplies] = new("itemblock_supplies_{0}"),
        [BlockTypeExt.Witch] = new("itemblock_witch_{0}"),
        [BlockTypeExt.Soldier] = new("itemblock_soldier_{0}"),
        [BlockTypeExt.DevilArrow] = new("itemblock_devilarrow_{0}"),
        [BlockTypeExt.Bag] = new("itemblock_bag_{0}"),
    };

    private static readonly ColorNames FreshBerry = new("itemblock_skyisland_fruit_{0}1");
    private static readonly ColorNames RipeBerry = new("itemblock_skyisland_fruit_{0}2");
    private static readonly ColorNames SpoiltBerry = new("itemblock_skyisland_fruit_{0}3");

    private static readonly string[] Cannons = Levels("item_Cannon", 4);
    private static readonly string[] Gatlings = Levels("item_GatlingGun", 4);
    private static readonly string[] Stones = Levels("itemblock_stone_", 3);
    private static readonly string[] Oaks = Levels("itemblock_oak_", 2);
    private static readonly string[] Swamps = Levels("itemblock_swamp_", 2);
    private static readonly string[] Chains = Levels("itemblock_chain_", 2);
    private static readonly string[] Webs = Levels("itemblock_cobwebs_", 2);
    private static readonly string[] UnbrokenChain = ["itemblock_chain_unbroken"];

    private static readonly Dictionary<BlockDamagedByAroundType, string[]> Boxes = new()
    {
        [BlockDamagedByAroundType.AnyBlock] = Levels("itemblock_box_", 5),
        [BlockDamagedByAroundType.ColorRed] = Levels("itemblock_colorbox_red_", 5),
        [BlockDamagedByAroundType.ColorGreen] = Levels("itemblock_colorbox_green_", 5),
        [BlockDamagedByAroundType.ColorBlue] = Levels("itemblock_colorbox_blue_", 5),
        [BlockDamagedByAroundType.ColorPurple] = Levels("itemblock_colorbox_purple_", 5),
        [BlockDamagedByAroundType.ColorYellow] = Levels("itemblock_colorbox_yellow_", 5),
    };

    /// <param name="intValue">The turns that a berry has left.</param>
    public static string GetBlockIconName(BlockType blockType, BlockTypeExt typeExt, int intValue) => blockType switch
    {
        BlockType.None => "NoneBlockType",
        BlockType.Unusable => "UnusableCell_LTRB",
        BlockType.Gold => "dummy_itemblock_gold",
        BlockType.ItemBox => "dummy_itemblock_itembox",
        _ when !ColorNames.IsColor(blockType) => "",
        _ when typeExt == BlockTypeExt.ColorBerry => (intValue == 3 ? FreshBerry : intValue == 2 ? RipeBerry : SpoiltBerry)[blockType],
        _ => Colored.GetValueOrDefault(typeExt, Plain)[blockType],
    };

    /// <param name="intVal">Hit points, or the level of a gun.</param>
    public static string GetGimmickBlockIconName(BlockTypeExt typeExt, int intVal, BlockDamagedByAroundType dmgType) => typeExt switch
    {
        BlockTypeExt.Special_Cannon or BlockTypeExt.Special_OldCannon => ByLevel(Cannons, intVal),
        BlockTypeExt.EnemyCanon => Cannons[^1],
        BlockTypeExt.Special_Gatling => ByLevel(Gatlings, intVal),
        BlockTypeExt.Special_EnhancedGatling or BlockTypeExt.Special_SnowGatling => Gatlings[^1],
        BlockTypeExt.RotatingCanon => "dummy_itemblock_rotating_cannon",
        BlockTypeExt.Stone => ByHp(Stones, intVal),
        BlockTypeExt.Box when Boxes.TryGetValue(dmgType, out var boxes) => ByHp(boxes, intVal),
        BlockTypeExt.Oak => ByHp(Oaks, intVal),
        BlockTypeExt.Swamp => ByHpOrWarn(Swamps, intVal, "BlockTypeExt", typeExt),
        _ => "",
    };

    public static string GetPropertyHPSpriteName(BlockCoveredType prop, int hp) => prop switch
    {
        BlockCoveredType.ChainUnbroken => ByHpOrWarn(UnbrokenChain, hp, "BlockTypeProp", prop),
        BlockCoveredType.Chain => ByHp(Chains, hp),
        BlockCoveredType.SpiderWeb => ByHp(Webs, hp),
        _ => "",
    };

    private static string[] Levels(string name, int count) => [.. Enumerable.Range(1, count).Select(level => name + level)];

    private static string ByLevel(string[] names, int level) => level >= 1 && level <= names.Length ? names[level - 1] : names[^1];

    /// <summary>What has just lost its last point keeps its last picture until it is gone.</summary>
    private static string ByHp(string[] names, int hp) => hp >= 0 && hp <= names.Length ? names[Math.Max(hp, 1) - 1] : "";

    private static string ByHpOrWarn<TKind>(string[] names, int hp, string kindName, TKind kind)
    {
        string name = ByHp(names, hp);
        if (name.Length == 0) Log.Warning($"잘못된 HPType입니다. [ {kindName} : {kind}, hp : {hp} ]");
        return name;
    }
}
