/*
 * Turns typed method calls into calls on the shared client, pairing a MissionApi endpoint with its
 * arguments or request object. The endpoint fixes the type that new() creates and the type of the
 * answer, so a wrong pairing fails to compile. The methods hold no state and return the client's
 * task without awaiting it, so an error inside that task surfaces where the caller awaits.
 * Transaction ids are taken from the caller and passed on as given, null included; none is made
 * here. The other parts of the class use the client captured by this part's constructor.
 */
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.Event.Enums;
using QvApiModels.Mission;
using QvApiModels.Mission.MiniGame;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of missions, the season pass, events, achievements and the mini-game.</summary>
public sealed partial class Mission(QvClientImpl client)
{
    public Task<MissionLobbyResponse> GetMissionLobbyAsync() => client.CallAsync(MissionApi.GetMissionLobby);

    public Task<GetCompactSeasonPassResponse> GetCompactSeasonPassAsync() => client.CallAsync(MissionApi.GetCompactSeasonPass);

    public Task<GetSeasonPassResponse> GetSeasonPassAsync() => client.CallAsync(MissionApi.GetSeasonPass);

    public Task<GetSeasonMissionResponse> GetSeasonMissionAsync() => client.CallAsync(MissionApi.GetSeasonMission);

    public Task<GetSeasonDailyMissionResponse> GetSeasonDailyMissionAsync() => client.CallAsync(MissionApi.GetSeasonDailyMission);

    /// <summary>
    /// One endpoint serves both a single step and the whole pass: getAll and the nullable pointStep
    /// are sent together, and no check here ties one to the other.
    /// </summary>
    public Task<ReceiveSeasonPassRewardResponse> ReceiveSeasonPassRewardAsync(string? transactionId, bool getAll, int? pointStep) =>
        client.SendAsync(MissionApi.ReceiveSeasonPassReward, new() { TransactionId = transactionId, GetAll = getAll, PointStep = pointStep });

    public Task<ReceiveMissionRewardResponse> ReceiveMissionRewardAsync(string? transactionId, bool getAll, long? missionId) =>
        client.SendAsync(MissionApi.ReceiveMissionReward, new() { TransactionId = transactionId, GetAll = getAll, MissionId = missionId });

    /// <summary>
    /// Has the same parameters, request fields and answer type as the method above, so only the
    /// endpoint tells them apart. Calling the wrong one compiles without complaint.
    /// </summary>
    public Task<ReceiveMissionRewardResponse> ReceiveDailyMissionRewardAsync(string? transactionId, bool getAll, long? missionId) =>
        client.SendAsync(MissionApi.ReceiveDailyMissionReward, new() { TransactionId = transactionId, GetAll = getAll, MissionId = missionId });

    /// <summary>
    /// Uses SendAsync with a request object although it reads like a plain fetch; the event type
    /// and group go in that object and not beside it.
    /// </summary>
    public Task<FindWayPrepareResponse> GetPrepareAsync(EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.GetPrepare, new() { EventType = eventType, GroupNum = groupNum });

    /// <summary>
    /// The rsaPoint string is forwarded untouched. Whatever form the server expects must be
    /// produced before this call, since no encoding or encryption happens here.
    /// </summary>
    public Task<FindWayResultResponse> GetResultAsync(string? transactionId, string? rsaPoint, EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.GetResult, new() { TransactionId = transactionId, RsaPoint = rsaPoint, EventType = eventType, GroupNum = groupNum });

    public Task<MiniGameLobbyResponse> GetRankAsync(EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.GetRank, new() { EventType = eventType, GroupNum = groupNum });

    /// <summary>
    /// Takes a transaction id where the rank query above takes none; the event type and group
    /// number name the same event in both.
    /// </summary>
    public Task<MiniGameRankRewardResponse> GetRankRewardAsync(string? transactionId, EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.GetRankReward, new() { TransactionId = transactionId, EventType = eventType, GroupNum = groupNum });

    /// <summary>
    /// The reward is named by its table id as well as the event, so one call asks for one reward:
    /// table ids 3 and 4 take two calls.
    /// </summary>
    public Task<MiniGameAccumulateRewardResponse> GetAccumulateRewardAsync(string? transactionId, int rewardTableId, EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.GetAccumulateReward, new()
        {
            TransactionId = transactionId,
            RewardTableId = rewardTableId,
            EventType = eventType,
            GroupNum = groupNum,
        });

    public Task<AchievementListResponse> GetAchievementListAsync() => client.CallAsync(MissionApi.GetAchievementList);

    /// <summary>
    /// The id comes first and the transaction id second, the reverse of the other reward calls in
    /// this class.
    /// </summary>
    public Task<AchievementRewardReceiveResponse> ReceiveAchievementRewardAsync(int id, string? transactionId) =>
        client.SendAsync(MissionApi.ReceiveAchievementReward, new() { Id = id, TransactionId = transactionId });
}
