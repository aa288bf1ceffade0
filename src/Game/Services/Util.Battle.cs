using QvMetaTable.Defines;

namespace Game.Services;

/// <content>Which status effects belong together.</content>
public static partial class Util
{
    /// <summary>Whether a category is a buff or a debuff.</summary>
    public static StatusEffectCategory MainType(StatusEffectCategory category) => category switch
    {
        StatusEffectCategory.BuffAbsolute or (>= StatusEffectCategory.Buff and <= StatusEffectCategory.BuffHeal) => StatusEffectCategory.Buff,
        >= StatusEffectCategory.Debuff and <= StatusEffectCategory.DebuffAbsolute => StatusEffectCategory.Debuff,
        _ => throw new InvalidCastException($"Unexpected category : {category}"),
    };

    /// <summary>Whether a category is meant by another: "Buff" and "Debuff" mean all of their kind.</summary>
    public static bool Same(StatusEffectCategory category, StatusEffectCategory asked) =>
        asked is StatusEffectCategory.Buff or StatusEffectCategory.Debuff ? MainType(category) == asked : category == asked;
}
