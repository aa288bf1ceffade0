using QvApiModels.Achievement;
using QvApiModels.Mission;
using QvSdk;

namespace Game.Requests;

/// <summary>Missions, the season pass and achievements.</summary>
public sealed class MissionRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetCompactSeasonPassAsync(Action<GetCompactSeasonPassResponse>? done) => Send(() => Client.Mission.GetCompactSeasonPassAsync(), done);

    public Task<GetSeasonPassResponse?> GetSeasonPassAsync(Action<GetSeasonPassResponse>? done) => SendAsync(() => Client.Mission.GetSeasonPassAsync(), done);

    public void GetSeasonMissionAsync(Action<GetSeasonMissionResponse>? done) => Send(() => Client.Mission.GetSeasonMissionAsync(), done);

    public Task<GetSeasonMissionResponse?> GetSeasonMissionAsync() =>
        SendAsync(new Order<GetSeasonMissionResponse>(nameof(GetSeasonMissionAsync), () => Client.Mission.GetSeasonMissionAsync()));

    public void GetSeasonDailyMissionAsync(Action<GetSeasonDailyMissionResponse>? done) =>
        Send(() => Client.Mission.GetSeasonDailyMissionAsync(), done);

    public Task<GetSeasonDailyMissionResponse?> GetSeasonDailyMissionAsync() =>
        SendAsync(new Order<GetSeasonDailyMissionResponse>(nameof(GetSeasonDailyMissionAsync), () => Client.Mission.GetSeasonDailyMissionAsync()));

    public Task<ReceiveSeasonPassRewardResponse?> ReceiveSeasonPassRewardAsync(string? transactionId, bool getAll, int? pointStep, Action<ReceiveSeasonPassRewardResponse>? done) =>
        SendAsync(() => Client.Mission.ReceiveSeasonPassRewardAsync(transactionId, getAll, pointStep), done);

    public Task<ReceiveMissionRewardResponse?> ReceiveMissionRewardAsync(string? transactionId, bool getAll, long? missionId, Action<ReceiveMissionRewardResponse>? done) =>
        SendAsync(() => Client.Mission.ReceiveMissionRewardAsync(transactionId, getAll, missionId), done);

    public Task<ReceiveMissionRewardResponse?> ReceiveDailyMissionRewardAsync(string? transactionId, bool getAll, long? missionId, Action<ReceiveMissionRewardResponse>? done) =>
        SendAsync(() => Client.Mission.ReceiveDailyMissionRewardAsync(transactionId, getAll, missionId), done);

    public void GetAchievementListAsync(Action<AchievementListResponse>? done) => Send(() => Client.Mission.GetAchievementListAsync(), done);

    public void ReceiveAchievementRewardAsync(int id, string? transactionId, Action<AchievementRewardReceiveResponse>? done) =>
        Send(() => Client.Mission.ReceiveAchievementRewardAsync(id, transactionId), done);

    public void GetMissionLobbyAsync(Action<MissionLobbyResponse>? done) =>
        Send(new Order<MissionLobbyResponse>(nameof(GetMissionLobbyAsync), () => Client.Mission.GetMissionLobbyAsync(), done) { BackgroundRepeats = BackOffTries });
}
