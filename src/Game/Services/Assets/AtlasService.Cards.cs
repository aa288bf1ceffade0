using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Assets;

/// <summary>Cards of heroes: the colour is the hero's, the metal tells the grade.</summary>
public sealed partial class AtlasService
{
    private static readonly string[] Metals = ["wood", "leather", "bronze", "silver", "gold", "light"];

    public Sprite? GetCardFrame(ColorType color, BirthGrade grade) => Get(AtlasType.UnitCommonDynamic, $"card_frame_{ElementOr(color, "purple")}_{MetalOf(grade)}");

    public Sprite? GetCardPlate(ColorType color, BirthGrade grade) => Get(AtlasType.UnitCommonDynamic, $"card_plate_{ElementOr(color, "purple")}_{MetalOf(grade)}");

    public Sprite? GetCardCrest(BirthGrade grade) => Get(AtlasType.UnitCommonDynamic, "card_crest_" + MetalOf(grade));

    /// <summary>A card of that colour with nothing on it.</summary>
    public Sprite? GetCardGround(ColorType color) => GetCommon("card_" + ElementOr(color, "cream"));

    /// <summary>What a name stands on.</summary>
    public Sprite? GetPlate(ColorType color) => GetCommon("plate_" + ElementOr(color, "purple"));

    /// <summary>What a legend's draw comes in.</summary>
    public Sprite? GetLegendLantern(GachaGrade grade) => Get(AtlasType.UITavernDynamic, "legend_lantern_" + grade.LowerName());

    private static string MetalOf(BirthGrade grade) => Metals[Math.Clamp((int)grade, 1, Metals.Length) - 1];
}
