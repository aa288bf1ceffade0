using QvMetaTable.Defines;

namespace Game.Services;

/// <content>How a battle rounds, and which status effects belong together.</content>
public static partial class Util
{
    /// <summary>The next whole number away from zero. One that 64 bits cannot hold is an error.</summary>
    public static long AbsCeilToLong(float value) => checked((long)(value > 0 ? MathF.Ceiling(value) : MathF.Floor(value)));

    /// <summary>The one in the middle, or the lower of the two there.</summary>
    public static int GetMedianVal(IEnumerable<int> values)
    {
        int[] sorted = [.. values.Order()];
        return sorted[(sorted.Length - 1) / 2];
    }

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
