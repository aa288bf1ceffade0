namespace Game.Battle.Skills.Functions.Shapes;

/// <summary>How a changed unit is drawn.</summary>
/// <param name="SpinePath">Its figure on the field.</param>
/// <param name="PortraitPath">Its picture on a card.</param>
public sealed record ShapeLook(string SpinePath, string PortraitPath)
{
    public static readonly ShapeLook Monkey = Of("c001_polymorph_monkey");
    public static readonly ShapeLook CurseDoll = Of("c002_curse_doll");
    public static readonly ShapeLook DreamDoll = Of("c003_dream_doll");

    private static ShapeLook Of(string name) =>
        new($"Creature/polymorph/{name}/sd/normal/{name}_sd_normal_SkeletonData", $"{name[..4]}_li_illust");
}
