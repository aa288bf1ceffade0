namespace Game.Battle.Units;

/// <summary>The ids of a battle's units tell their side.</summary>
public static class UIDPerTeamTypeDefine
{
    public const long HOME_TEAM_START_UID = 1000;
    public const long AWAY_TEAM_START_UID = 4000;

    private const long IdsOfTeam = 1000;

    public static TeamType GetTeamTypeFromId(long uid) =>
        uid is >= AWAY_TEAM_START_UID and < AWAY_TEAM_START_UID + IdsOfTeam ? TeamType.Field : TeamType.Card;
}
