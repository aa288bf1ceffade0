namespace QvMetaTable.Defines;

/// <summary>The modes in which a battle is fought.</summary>
public enum GameMode
{
    Undefined = 0,
    Campaign = 1,
    LeagueWar = 2,
    Challenge_Tower = 3,
    Advent = 4,
    GuildRaid = 5,
    Sky_Island = 6,
    Prologue = 7,
    GuildWar = 8,
    GuildDuel = 9,
    TopHonorLeague = 10,
    TopHonorTournament = 11,
}
