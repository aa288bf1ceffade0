using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvCore.Custom;

/// <summary>The stats of a hero or a monster by their kind.</summary>
public readonly record struct UnitStatCustomData(UnitStatData Data)
{
    /// <summary>A stat at a level. Those that are rates do not grow.</summary>
    public long GetValue(StatType statType, int targetLv) => statType switch
    {
        StatType.Hp => Logics.Logics.GetHPPerLevel(Data, targetLv),
        StatType.Atk => Logics.Logics.GetAtkPerLevel(Data, targetLv),
        StatType.Def => Logics.Logics.GetDefPerLevel(Data, targetLv),
        StatType.Mp => Logics.Logics.GetMana(Data),
        StatType.CriChance => Logics.Logics.GetCriticalChanceRateF3(Data),
        StatType.CriDamage => Logics.Logics.GetCriticalDamageRateF3(Data),
        StatType.Dodge => Logics.Logics.GetDodgeRateF3(Data),
        StatType.Accuracy => Logics.Logics.GetAccuracyRateF3(Data),
        _ => 0,
    };

    /// <summary>Between two values, by how much of the way to the highest level is done. Half a point goes to the even neighbour.</summary>
    public static int Lerp(int currLv, int maxLv, int minValue, int maxValue) =>
        (int)MathF.Round(((maxValue - minValue) * Math.Clamp((float)currLv / maxLv, 0, 1)) + minValue);
}
