/*
 * Builds sprite names from a hero's colour, and for some frames from the grade, then looks them up
 * in the kind that holds them. What happens to a colour outside the expected range depends on the
 * helper: FrameColor and ElementOr put a given word in its place, Element throws, and a bare
 * LowerName passes it on, so that a name without a sprite gives null. Choose the helper by which
 * of these the caller can bear.
 */
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Assets;

/// <summary>Frames, grounds and symbols in the colours of heroes.</summary>
public sealed partial class AtlasService
{
    /// <summary>
    /// Red with Star6 gives unit_frame_red_star6; Red with any other grade gives unit_frame_red.
    /// </summary>
    public Sprite? GetUnitFrame(ColorType color, BirthGrade grade = BirthGrade.None) =>
        Get(AtlasType.UnitCommonDynamic, "unit_frame_" + FrameColor(color, grade, "gray"));

    public Sprite? GetUnitSmallFrame(ColorType color, BirthGrade grade = BirthGrade.None) =>
        Get(AtlasType.UnitCommonDynamic, "unit_frame_small_" + FrameColor(color, grade, "gray"));

    public Sprite? GetUnitLargeFrame(ColorType color, BirthGrade grade = BirthGrade.None) =>
        Get(AtlasType.UnitCommonDynamic, "unit_frame_large_" + FrameColor(color, grade, "gray"));

    public Sprite? GetUnitFrameDeckList(ColorType color) =>
        Get(AtlasType.UnitCommonDynamic, "unit_frame_deck_list_" + FrameColor(color, BirthGrade.None, "gray"));

    /// <summary>
    /// The fallback word is "neutral" here, not "gray", and the sprite comes from the battle's
    /// kind, which LoadIngameAtlas loads.
    /// </summary>
    public Sprite? GetUnitIngameFrame(ColorType color, BirthGrade grade = BirthGrade.None) =>
        GetIngameDynamic("ingame_frame_" + FrameColor(color, grade, "neutral"));

    public Sprite? GetSoulStoneFrame(ColorType color) => Get(AtlasType.UnitCommonDynamic, "unit_frame_soul_stone_" + ElementOr(color, "gray"));

    /// <summary>
    /// Red becomes itemicon_li_soul_stone_red. Other colours use the plain stone, and a missing
    /// sprite ends in the placeholder of GetItemLargeIcon.
    /// </summary>
    public Sprite? GetSoulStone(ColorType color) => GetItemLargeIcon(IsElement(color) ? $"soul_stone_{color.LowerName()}" : "soul_stone");

    public Sprite? GetUnitInfoClassBg(ColorType color) => Get(AtlasType.UnitCommonDynamic, "unit_info_class_bg_" + ElementOr(color, "none"));

    public Sprite? GetUnitColor(ColorType color) => GetUnitInfoClassBg(color);

    /// <summary>
    /// Throws for a colour outside Red to Purple, while GetUnitFrameAttributeIcon builds the same
    /// name from any colour.
    /// </summary>
    public Sprite? GetFrameSymbol(ColorType color) => Get(AtlasType.UnitCommonDynamic, "unit_frame_attribute_" + Element(color));

    public Sprite? GetUnitFrameAttributeIcon(ColorType color) => Get(AtlasType.UnitCommonDynamic, "unit_frame_attribute_" + color.LowerName());

    public Sprite? GetUnitInfoAttributeIcon(ColorType color) => Get(AtlasType.UnitCommonDynamic, "unit_info_attribute_" + color.LowerName());

    public Sprite? GetUnitCostumeBg(ColorType color) => GetUnitCostumeBg(color.LowerName());

    public Sprite? GetUnitCostumeBg(string name) => Get(AtlasType.UnitCommonDynamic, "unit_costume_list_frame_bg_" + name);

    public Sprite? GetEnemyAttributeIcon(ColorType color) => GetCommon("common_enemy_attribute_" + color.LowerName());

    public Sprite? GetBlockIcon(ColorType color) => GetCommon("common_block_" + ElementOr(color, "purple"));

    public Sprite? GetAdventFrameBlock(ColorType color) => GetAdvent("advent_frame_block_" + color.LowerName());

    public Sprite? GetTavernAttributeBg(ColorType color) => Get(AtlasType.UITavernDynamic, "tavern_bg_pickup_" + color.LowerName());

    public Sprite? GetTavernPackIcon(ColorType color) => Get(AtlasType.UITavernDynamic, "tavern_pack_pickup_" + color.LowerName());

    public Sprite? GetTavernPackRestIcon() => Get(AtlasType.UITavernDynamic, "tavern_pack_pickup_Rest");

    public Sprite? GetTavernSymbol(ColorType color) => Get(AtlasType.UITavernDynamic, "tavern_pack_pickup_attribute_" + color.LowerName());

    public Sprite? GetTavernPackPickupAttributeIcon(ColorType color) => GetTavernSymbol(color);

    public Sprite? GetIngameBlockSymbolMi(ColorType color) => GetSprItemBlock("itemblock_mi_attribute_" + Element(color));

    public Sprite? GetIngameEnemySymbol(ColorType color) => GetIngameDynamic("ingame_enemy_attribute_" + Element(color));

    /// <summary>
    /// The grade counts only within the range: a colour outside it gives the fallback word without
    /// _star6, even for a Star6 hero.
    /// </summary>
    private static string FrameColor(ColorType color, BirthGrade grade, string otherwise) =>
        color is >= ColorType.Red and <= ColorType.Neutral ? color.LowerName() + (grade == BirthGrade.Star6 ? "_star6" : "") : otherwise;

    /// <summary>
    /// Goes by the numeric order of ColorType, so a member inserted between Red and Purple would
    /// count as an element and need sprites of its own.
    /// </summary>
    private static bool IsElement(ColorType color) => color is >= ColorType.Red and <= ColorType.Purple;

    private static string ElementOr(ColorType color, string otherwise) => IsElement(color) ? color.LowerName() : otherwise;

    /// <summary>
    /// The name is built before the lookup, so this throws even when the atlas is not loaded.
    /// </summary>
    private static string Element(ColorType color) => IsElement(color) ? color.LowerName() : throw new ArgumentOutOfRangeException(nameof(color), color, null);
}
