using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>Names for the smaller tabs of the package shop; the table gives them by number.</summary>
[CsvLenient]
public enum SubPackageCategory
{
    Undefined = 0,
    None = 1,
    Daily = 2,
    Reinforce = 3,
    Growth = 4,
    SeasonPass = 5,
    Currency = 6,
    AllInOne = 7,
    HeroGacha = 8,
    Season_MonthlyDia = 9,
    Limited_LaunchingPKG_BigDia = 10,
    Limited_LaunchingPKG_5Star = 11,
    Limited_LaunchingPKG_Starter = 12,
    LaunchingPKG_Helper_5Tier_First = 13,
    LaunchingPKG_Helper_8Tier_Second = 14,
}
