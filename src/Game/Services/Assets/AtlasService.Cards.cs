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

    private static string MetalOf(BirthGrade grade) => Metals[Math.Clamp((int)grade, 1, Metals.Length) - 1];
}
