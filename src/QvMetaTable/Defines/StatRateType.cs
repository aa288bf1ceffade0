namespace QvMetaTable.Defines;

/// <summary>Which set of stat rates holds in a battle between players.</summary>
public enum StatRateType
{
    GuildWar = 0,
    LeagueWarBronze = 1,
    LeagueWarSilver = 2,
    LeagueWarGold = 3,
    LeagueWarDia = 4,
    LeagueWarMaster = 5,
    TopHonorLeague = 6,
    TopHonorTournament = 7,
    Length = 8,
}
