using LocalServer.Events;
using LocalServer.MiniGame;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.Mission;
using QvMetaTable.Defines;

namespace LocalServer.Missions;

/// <summary>Where rewards wait, for the lobby's red dots.</summary>
internal sealed class MissionLobbyFeature : IFeature
{
    public void Map(Routes routes) => routes.Map(MissionApi.GetMissionLobby, Summarise);

    private static MissionLobbyResponse Summarise(Call call)
    {
        // The minutes up to now may have earned something.
        PlayTimeFeature.Count(call.Player);
        return new MissionLobbyResponse
        {
            AchievementSummary = new AchievementSummary { RewardStandbyCount = AchievementFeature.CountDue(call.Player) },
            SeasonPassRewardUnreceivedCount = SeasonProgress.Find(call.Player) is { } progress ? CountDue(progress) : 0,
            EventIdHasReward = [.. new EventBook(call.Player).All().Where(HasReward).Select(running => running.Row.Id)],
        };
    }

    private static int CountDue(SeasonProgress progress) =>
        progress.MissionsDue(QuestType.SeasonPassDailyQuest).Count() + progress.MissionsDue(QuestType.SeasonPassSeasonQuest).Count()
        + progress.Steps.Count(progress.Track.IsDue) + Math.Min(1, progress.RepeatsDue);

    private static bool HasReward(RunningEvent running) => running.Row.EventType == EventType.FindWay ? new Contest(running).HasReward : running.HasReward;
}
