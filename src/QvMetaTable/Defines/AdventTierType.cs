namespace QvMetaTable.Defines;

/// <summary>The tiers that a player climbs during an advent season.</summary>
public enum AdventTierType
{
    Bronze = 0,
    Silver = 1,
    Gold = 2,
    Dia = 3,
    Master = 4,
    Challenger = 5,
}
