namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>How a changed unit is drawn.</summary>
/// <param name="SpinePath">Its figure on the field.</param>
/// <param name="PortraitPath">Its picture on a card.</param>
public sealed record ShapeLook(string SpinePath, float SpineScale, string PortraitPath)
{
    public static readonly ShapeLook Monkey = Of("c001_polymorph_monkey", 0.27f);
    public static readonly ShapeLook CurseDoll = Of("c002_curse_doll", 0.4f);
    public static readonly ShapeLook DreamDoll = Of("c003_dream_doll", 0.5f);

    private static ShapeLook Of(string name, float scale) =>
        new($"Creature/polymorph/{name}/sd/normal/{name}_sd_normal_SkeletonData", scale, $"{name[..4]}_li_illust");
}
