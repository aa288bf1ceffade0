/*
 * Turns the state of a block into the name of the sprite to draw, and loads nothing itself.
 * Coloured blocks look theirs up by colour in a ColorNames; gimmick blocks and covers pick from an
 * array whose entry 0 stands for 1 point or level. The arrays held here are filled once and then
 * only read. Hit points out of range give the empty name, a level out of range the last picture.
 */
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Game.Services.Assets;

/// <summary>The names of the blocks' sprites, most of them from <see cref="BlockFaces"/>. What no rule names has the empty name, which shows nothing.</summary>
public static class BlockSpriteNames
{
    /// <summary>
    /// Used at 3 turns left, RipeBerry at 2: a red berry goes from "itemblock_skyisland_fruit_red1"
    /// to "itemblock_skyisland_fruit_red2". Other counts fall through to the faces of the berry's
    /// own type.
    /// </summary>
    private static readonly ColorNames FreshBerry = new("itemblock_skyisland_fruit_{0}1");
    private static readonly ColorNames RipeBerry = new("itemblock_skyisland_fruit_{0}2");

    private static readonly string[] Chains = BlockFace.NumberedSprites("itemblock_chain_", 2);
    private static readonly string[] Webs = BlockFace.NumberedSprites("itemblock_cobwebs_", 2);
    private static readonly string[] UnbrokenChain = ["itemblock_chain_unbroken"];

    private static readonly Dictionary<BlockDamagedByAroundType, string[]> ColorBoxes = new()
    {
        [BlockDamagedByAroundType.ColorRed] = BlockFace.NumberedSprites("itemblock_colorbox_red_", 5),
        [BlockDamagedByAroundType.ColorGreen] = BlockFace.NumberedSprites("itemblock_colorbox_green_", 5),
        [BlockDamagedByAroundType.ColorBlue] = BlockFace.NumberedSprites("itemblock_colorbox_blue_", 5),
        [BlockDamagedByAroundType.ColorPurple] = BlockFace.NumberedSprites("itemblock_colorbox_purple_", 5),
        [BlockDamagedByAroundType.ColorYellow] = BlockFace.NumberedSprites("itemblock_colorbox_yellow_", 5),
    };

    /// <param name="intValue">The turns that a berry has left.</param>
    public static string GetBlockIconName(BlockType blockType, BlockTypeExt typeExt, int intValue) => blockType switch
    {
        BlockType.None => "NoneBlockType",
        BlockType.Unusable => "UnusableCell_LTRB",
        BlockType.Gold => "dummy_itemblock_gold",
        BlockType.ItemBox => "dummy_itemblock_itembox",
        _ when !ColorNames.IsColor(blockType) => "",
        _ when typeExt == BlockTypeExt.ColorBerry && intValue is 2 or 3 => (intValue == 3 ? FreshBerry : RipeBerry)[blockType],
        _ => (BlockFaces.Of(typeExt).Colored ?? BlockFaces.Of(BlockTypeExt.Normal).Colored!)[blockType],
    };

    /// <param name="intVal">Hit points, or the level of a gun.</param>
    public static string GetGimmickBlockIconName(BlockTypeExt typeExt, int intVal, BlockDamagedByAroundType dmgType)
    {
        string[] names = BlockFaces.Of(typeExt).Levels;
        // A box that only one kind of damage opens swaps its names; a kind without an entry in
        // ColorBoxes gets no names, and so the empty name below.
        if (typeExt == BlockTypeExt.Box && dmgType != BlockDamagedByAroundType.AnyBlock) names = ColorBoxes.GetValueOrDefault(dmgType, []);
        if (typeExt == BlockTypeExt.Swamp) return ByHpOrWarn(names, intVal, "BlockTypeExt", typeExt);
        // The check for an empty array must come first, since ByLevel reads the last entry and
        // would throw.
        return names.Length == 0 ? "" : BlockKinds.Of(typeExt).IsSturdy ? ByHp(names, intVal) : ByLevel(names, intVal);
    }

    public static string GetPropertyHPSpriteName(BlockCoveredType prop, int hp) => prop switch
    {
        BlockCoveredType.ChainUnbroken => ByHpOrWarn(UnbrokenChain, hp, "BlockTypeProp", prop),
        BlockCoveredType.Chain => ByHp(Chains, hp),
        BlockCoveredType.SpiderWeb => ByHp(Webs, hp),
        _ => "",
    };

    /// <summary>
    /// With five names, level 2 gives entry 1, while 0 and 9 both give entry 4.
    /// </summary>
    private static string ByLevel(string[] names, int level) => level >= 1 && level <= names.Length ? names[level - 1] : names[^1];

    /// <summary>What has just lost its last point keeps its last picture until it is gone.</summary>
    private static string ByHp(string[] names, int hp) => hp >= 0 && hp <= names.Length ? names[Math.Max(hp, 1) - 1] : "";

    /// <summary>
    /// Picks as ByHp does, but also logs when nothing fits, such as 2 points on the single-picture
    /// unbroken chain.
    /// </summary>
    private static string ByHpOrWarn<TKind>(string[] names, int hp, string kindName, TKind kind)
    {
        string name = ByHp(names, hp);
        if (name.Length == 0) Log.Warning($"잘못된 HPType입니다. [ {kindName} : {kind}, hp : {hp} ]");
        return name;
    }
}
