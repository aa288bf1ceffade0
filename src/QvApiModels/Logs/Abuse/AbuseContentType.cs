namespace QvApiModels.Logs.Abuse;

/// <summary>The mode in which something looked like cheating.</summary>
public enum AbuseContentType
{
    GuildRaid = 0,
    GuildWar = 1,
    League = 2,
    TopHonorLeague = 3,
    TopHonorTournament = 4,
    AdventField = 5,
    AdventRaid = 6,
    Campaign = 7,
    SkyIsland = 8,
    ChallengeTower = 9,
}
