/*
 * Turns a hero's class or a stat into the name of its mark and looks that up, mostly in
 * UnitCommonDynamic. ClassName holds the one mapping of classes, and ClassOrAttack puts the attack
 * mark in place of a class it does not know.
 */
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Assets;

/// <summary>Marks of classes and of stats.</summary>
public sealed partial class AtlasService
{
    /// <summary>
    /// Unlike the other class marks, a class without a name gives null here, because Get finds
    /// nothing for a null name.
    /// </summary>
    public Sprite? GetUnitClass(ClassType classType) =>
        Get(AtlasType.UnitCommonDynamic, ClassName(classType) is { } name ? "unit_class_" + name : null);

    public Sprite? GetUnitClass2(ClassType classType) => Get(AtlasType.UnitCommonDynamic, $"unit_class_{ClassOrAttack(classType)}_02");

    public Sprite? GetUnitClass3(ClassType classType) => Get(AtlasType.UnitCommonDynamic, $"unit_class_{ClassOrAttack(classType)}_03");

    public Sprite? GetUnitInfoClass(ClassType classType) => Get(AtlasType.UnitCommonDynamic, "unit_info_class_" + ClassOrAttack(classType));

    public Sprite? GetIngameUnitClassIcon(ClassType classType) => GetIngameDynamic("ingame_unit_class_" + ClassOrAttack(classType));

    /// <summary>
    /// A stat that is not listed gets the attack icon, not null.
    /// </summary>
    public Sprite? GetStatIcon(StatType stat, bool isCircle = false)
    {
        string name = stat switch
        {
            StatType.Hp => "life",
            StatType.Def => "defense",
            StatType.Mp => "mana",
            StatType.CriChance => "critical_chance",
            StatType.CriDamage => "critical_damage",
            StatType.Dodge => "dodge",
            _ => "attack",
        };
        // CriChance with isCircle gives unit_i_stat_critical_chance_c.
        return Get(AtlasType.UnitCommonDynamic, $"unit_i_stat_{name}{(isCircle ? "_c" : "")}");
    }

    public Sprite? GetStatIcon(EquipmentStat stat, bool isCircle = false) => GetStatIcon(Util.ConvertEquipmentStatToHeroStatType(stat), isCircle);

    /// <summary>
    /// These words are parts of sprite names: the class says "defence" where the stat icon says
    /// "defense", so the two must not be unified.
    /// </summary>
    private static string? ClassName(ClassType classType) => classType switch
    {
        ClassType.Attacker => "attack",
        ClassType.Defender => "defence",
        ClassType.Puzzler => "puzzle",
        ClassType.Supporter => "support",
        _ => null,
    };

    private static string ClassOrAttack(ClassType classType) => ClassName(classType) ?? "attack";
}
