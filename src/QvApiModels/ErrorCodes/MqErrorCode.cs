namespace QvApiModels.ErrorCodes;

/// <summary>Failures of queued jobs on a server. They never reach a client, and share numbers with <see cref="QvErrorCode"/> by accident.</summary>
public static class MqErrorCode
{
    public const int ECH_HERO_COLLECTION = 6001;
    public const int ECH_HERO_LEVEL_UP = 6002;
    public const int ECC_CHALLENGE_TOWER_STAGE_ENTER = 9001;
    public const int ECC_CHALLENGE_TOWER_STAGE_CLEAR = 9002;
    public const int ECC_CHALLENGE_TOWER_STAGE_FAIL = 9003;
    public const int ECC_CHALLENGE_TOWER_CONQUER_LOG = 9004;
    public const int ECC_CHALLENGE_TOWER_SEASON_RANK_RESULT = 9005;
    public const int ECC_CAMPAIGN_STAGE_ENTER = 10001;
    public const int ECC_CAMPAIGN_STAGE_CLEAR = 10002;
    public const int ECC_CAMPAIGN_STAGE_FAIL = 10003;
    public const int ECH_HELPER_ACQUIRE = 10401;
    public const int ECH_HELPER_DELETE = 10402;
    public const int ECM_MISSION_DESERIALIZE_FAIL = 10700;
    public const int ECM_MISSION_PROCESS_FAIL = 10701;
    public const int ECS_STORE_DESERIALIZE_FAIL = 10800;
}
