using System.Globalization;
using QvMetaTable.Defines;

namespace QvMetaTable.Custom;

/// <summary>What a piece of equipment adds to one stat. A percentage is a fraction: 0.125 is 12.5 %.</summary>
public readonly record struct EquipReinforceStatBundle(EquipmentStat StatType, ValueConfigType ValueType, float Value)
{
    /// <summary>The bonus as players see it, with one decimal at most: +12.5%.</summary>
    public string GetStringValue() => ValueType switch
    {
        ValueConfigType.Percentage => $"+{Rounded(Value * 100)}%",
        ValueConfigType.Constant => $"+{Rounded(Value)}",
        _ => "",
    };

    private static string Rounded(float value) => MathF.Round(value, 1).ToString("#,0.#", CultureInfo.InvariantCulture);
}
