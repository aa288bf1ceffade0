using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Mission;
using QvApiModels.Mission.Enums;
using QuestType = QvMetaTable.Defines.QuestType;

namespace LocalServer.Missions;

/// <summary>The daily and the season's missions, which bring the points of the season pass.</summary>
internal sealed class MissionFeature : IFeature
{
    private const QuestType Daily = QuestType.SeasonPassDailyQuest;
    private const QuestType Seasonal = QuestType.SeasonPassSeasonQuest;

    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetSeasonDailyMission, call => new GetSeasonDailyMissionResponse { Missions = List(call, Daily) });
        routes.Map(MissionApi.GetSeasonMission, call => new GetSeasonMissionResponse { Missions = List(call, Seasonal) });
        routes.Map(MissionApi.ReceiveDailyMissionReward, (call, request) => Receive(call, request, Daily));
        routes.Map(MissionApi.ReceiveMissionReward, (call, request) => Receive(call, request, Seasonal));
    }

    /// <summary>The screen keeps this order: what can be taken, what is to do, what is done.</summary>
    private static List<Mission> List(Call call, QuestType kind)
    {
        if (SeasonProgress.Find(call.Player) is not { } progress) return [];

        GoalSheet sheet = progress.Sheet(kind);
        Period period = kind == Daily ? Period.OfDay(call.Today) : progress.Season.Period;
        IEnumerable<Mission> missions = progress.Missions(kind).Select(goal => new Mission
        {
            Id = goal.Id,
            MetaId = goal.Id,
            Object = goal.What.ToString(),
            ObjectId = goal.Subject,
            ObjectValue = goal.Target,
            Type = kind == Daily ? MissionType.SEASON_PASS_DAILY_QUEST : MissionType.SEASON_PASS_SEASON_QUEST,
            CurrentTime = call.NowMs,
            StartAt = period.Start,
            EndAt = period.End,
            RewardId = goal.RewardId,
            Rewards = Goods.OfReward(call.Tables, goal.RewardId).ConvertAll(goods => goods.Preview()),
            SeasonPoint = goal.Points,
            AccCount = sheet.CountOf(goal, call.Player),
            HasRewarded = sheet.Claimed.Contains(goal.Id),
        });
        return [.. missions.OrderBy(mission => mission.HasRewarded).ThenBy(mission => mission.AccCount < mission.ObjectValue)];
    }

    private static ReceiveMissionRewardResponse Receive(Call call, ReceiveMissionRewardRequest request, QuestType kind)
    {
        SeasonProgress progress = SeasonProgress.Get(call.Player);
        List<int> claimed = progress.Sheet(kind).Claimed;
        if (!request.GetAll)
        {
            Goal? asked = progress.Missions(kind).FirstOrDefault(goal => goal.Id == request.MissionId);
            Refusal.If(asked == null, QvErrorCode.ECM_MISSION_TYPE_NOT_MATCHED_ID);
            Refusal.If(claimed.Contains(asked.Id), QvErrorCode.ECM_MISSION_ALREDY_RECEIVED);
        }

        List<Goal> due = [.. progress.MissionsDue(kind).Where(goal => request.GetAll || goal.Id == request.MissionId)];
        Refusal.If(due.Count == 0, QvErrorCode.ECM_MISSION_IS_EMPTY, "No such mission is finished.");
        Receipt receipt = call.Player.Grant(TransactionReason.MissionReward, progress.Claim(kind, due));
        return new ReceiveMissionRewardResponse
        {
            Received = receipt.All,
            Missions = List(call, kind),
            SeasonPoint = progress.Track.Points,
            RepeatPoint = progress.RepeatPoints,
            SeasonStep = progress.Track.StepOn(progress.Steps),
        };
    }
}
