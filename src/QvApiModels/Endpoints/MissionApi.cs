/*
 * Holds the calls for the mission lobby, season pass, find-way mini-game, its ranking and rewards,
 * and achievements. Each field ties a verb and path to the types of the body and the answer, so a
 * call with the wrong body type does not compile. The fields are static and readonly: they are
 * built once and shared by all callers. Reads use GET with Nothing as the body, and calls that
 * carry a body use POST.
 */
using QvApiModels.Achievement;
using QvApiModels.Mission;
using QvApiModels.Mission.MiniGame;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of missions, the season pass, events, achievements and the mini-game.</summary>
public static partial class MissionApi
{
    public static readonly Endpoint<Nothing, MissionLobbyResponse> GetMissionLobby =
        new("GET", "/mission/lobby/");

    /// <summary>
    /// Has an answer type of its own, so it cannot stand in for GetSeasonPass where the full answer
    /// is expected.
    /// </summary>
    public static readonly Endpoint<Nothing, GetCompactSeasonPassResponse> GetCompactSeasonPass =
        new("GET", "/mission/season-pass/compact");

    public static readonly Endpoint<Nothing, GetSeasonPassResponse> GetSeasonPass =
        new("GET", "/mission/season-pass/");

    public static readonly Endpoint<Nothing, GetSeasonMissionResponse> GetSeasonMission =
        new("GET", "/mission/season-pass/mission");

    public static readonly Endpoint<Nothing, GetSeasonDailyMissionResponse> GetSeasonDailyMission =
        new("GET", "/mission/season-pass/mission/daily");

    public static readonly Endpoint<ReceiveSeasonPassRewardRequest, ReceiveSeasonPassRewardResponse> ReceiveSeasonPassReward =
        new("POST", "/mission/season-pass/reward/receive");

    public static readonly Endpoint<ReceiveMissionRewardRequest, ReceiveMissionRewardResponse> ReceiveMissionReward =
        new("POST", "/mission/season-pass/reward/receive/mission");

    /// <summary>
    /// Takes and returns the same types as ReceiveMissionReward, so the compiler will not notice if
    /// the two are swapped; only the path decides whether a daily mission is meant.
    /// </summary>
    public static readonly Endpoint<ReceiveMissionRewardRequest, ReceiveMissionRewardResponse> ReceiveDailyMissionReward =
        new("POST", "/mission/season-pass/reward/receive/mission/daily");

    /// <summary>
    /// A POST with a body in spite of its name, like the other mini-game fields that begin with
    /// Get.
    /// </summary>
    public static readonly Endpoint<FindWayPrepareRequest, FindWayPrepareResponse> GetPrepare =
        new("POST", "/mission/minigame/findway/prepare");

    public static readonly Endpoint<FindWayResultRequest, FindWayResultResponse> GetResult =
        new("POST", "/mission/minigame/findway/result");

    /// <summary>
    /// The ranking is asked for through the mini-game's lobby path, not through a path of its own.
    /// </summary>
    public static readonly Endpoint<MiniGameLobbyRequest, MiniGameLobbyResponse> GetRank =
        new("POST", "/mission/minigame/lobby");

    public static readonly Endpoint<MiniGameRankRewardRequest, MiniGameRankRewardResponse> GetRankReward =
        new("POST", "/mission/minigame/reward/rank");

    public static readonly Endpoint<MiniGameAccumulateRewardRequest, MiniGameAccumulateRewardResponse> GetAccumulateReward =
        new("POST", "/mission/minigame/reward/accumulate");

    /// <summary>
    /// Achievements lie under their own root, not under /mission, though they are kept in this
    /// class.
    /// </summary>
    public static readonly Endpoint<Nothing, AchievementListResponse> GetAchievementList =
        new("GET", "/achievement/achievements");

    public static readonly Endpoint<AchievementRewardReceiveRequest, AchievementRewardReceiveResponse> ReceiveAchievementReward =
        new("POST", "/achievement/reward/receive");
}
