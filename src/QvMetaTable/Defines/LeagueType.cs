namespace QvMetaTable.Defines;

/// <summary>The tiers of the league war, lowest first.</summary>
public enum LeagueType
{
    None = 0,
    Bronze = 1,
    Silver = 2,
    Gold = 3,
    Dia = 4,
    Master = 5,
    Champion = 6,
}
