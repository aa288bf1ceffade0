using QvApiModels.Mission;

namespace Game.Data;

/// <summary>What waits to be collected for missions and events, as the lobby sums it up. The season pass has files of its own.</summary>
public sealed partial class MissionDataManager : FeatureData
{
    public event Action? ActionSeasonPass;

    public event Action? ActionEventBanner;

    public MissionLobbyResponse? MissionLobbyResponse { get; private set; }

    /// <summary>For the lobby's menu: what waits, then whether a season pass runs; and all of the events and the pass if the start had to pass them over.</summary>
    public void OnReqMissionLobbyAlarm() => Network.Mission.GetMissionLobbyAsync(lobby =>
    {
        MissionLobbyResponse = lobby;
        Managers.Badge.SetData(BadgeDataManager.Category.SeasonPass);
        Managers.Badge.SetData(BadgeDataManager.Category.UserInfo);
        Managers.Badge.SetData(BadgeDataManager.Category.Event);
        ActionEventBanner?.Invoke();
        if (!Managers.Event.HasBegun) Managers.Event.Begin(Managers.Event.OnActionEventBanner);
        if (SeasonPassInfo == null)
        {
            _ = FollowSeasonPass();
            return;
        }

        Network.Mission.GetCompactSeasonPassAsync(compact =>
        {
            SetCompactSeasonPassInfo(compact);
            ActionSeasonPass?.Invoke();
        });
    });

    /// <summary>After a reward was collected. Whoever asks renews the badges, and nobody waits for them.</summary>
    public void OnReqMissionLobbyAlarm(Action? done) => Network.InBackground(() => Network.Mission.GetMissionLobbyAsync(lobby =>
    {
        MissionLobbyResponse = lobby;
        ActionEventBanner?.Invoke();
        done?.Invoke();
    }));

    public bool HasUserQuestReward() => MissionLobbyResponse?.AchievementSummary is { RewardStandbyCount: > 0 };

    public bool HasSeasonPassRewardUnreceivedCount() => MissionLobbyResponse is { SeasonPassRewardUnreceivedCount: > 0 };

    public bool HasEventReward(int eventId) => MissionLobbyResponse?.EventIdHasReward?.Contains(eventId) == true;
}
