using LocalServer.Inventory;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Tables;

namespace LocalServer.Missions;

/// <summary>Goals for an account's whole life. Each group shows the furthest step that is done, or its next one, and leaves the list after its last.</summary>
internal sealed class AchievementFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetAchievementList, call => new AchievementListResponse { Achievements = List(call.Player) });
        routes.Map(MissionApi.ReceiveAchievementReward, Receive);
    }

    public static int CountDue(Player player) => NextSteps(player).Count(steps => IsAchieved(player, steps[0]));

    private static List<Achievement> List(Player player) =>
    [
        .. from steps in NextSteps(player)
        let row = steps[^1]
        select new Achievement
        {
            Id = row.Id,
            MetaId = row.Id,
            Object = row.QuestObjectType.ToString(),
            ObjectValue = row.QuestObjectValue,
            ObjectId = row.QuestObjectId,
            GroupId = row.GroupId,
            Step = row.Step,
            RewardId = row.RewardId,
            Rewards = RewardOf(player, steps).ConvertAll(goods => goods.Preview()),
            AccCount = (int)Math.Min(player.Tally(row.QuestObjectType, row.QuestObjectId), row.QuestObjectValue),
            Achieved = IsAchieved(player, row),
        },
    ];

    private static AchievementRewardReceiveResponse Receive(Call call, AchievementRewardReceiveRequest request)
    {
        UserAchievementData row = call.Tables.UserAchievementRepository.Get(request.Id) ?? throw new Refusal(QvErrorCode.ECA_ACHIEVEMENT_NOT_FOUND_DATA);
        Dictionary<int, int> taken = call.Player.State<AchievementState>().StepByGroup;
        Refusal.If(row.Step <= taken.GetValueOrDefault(row.GroupId), QvErrorCode.ECA_ACHIEVEMENT_DUPLICATED_REQUEST);
        Refusal.Unless(IsAchieved(call.Player, row), QvErrorCode.ECA_ACHIEVEMENT_NOT_YET_ACHIEVED);

        List<UserAchievementData> steps = NextSteps(call.Player).First(steps => steps.Contains(row));
        taken[row.GroupId] = steps[^1].Step;
        Receipt receipt = call.Player.Grant(TransactionReason.MissionAchievementReward, RewardOf(call.Player, steps));
        return new AchievementRewardReceiveResponse { Rewards = receipt.All, Achievements = List(call.Player) };
    }

    /// <summary>Of each group the steps that wait to be taken, which are many for whoever comes after months. Where there are none, the next one alone.</summary>
    private static IEnumerable<List<UserAchievementData>> NextSteps(Player player)
    {
        Dictionary<int, int> taken = player.State<AchievementState>().StepByGroup;
        return player.Call.Tables.UserAchievementRepository.GetValues().Where(row => row.Step > taken.GetValueOrDefault(row.GroupId)).GroupBy(row => row.GroupId)
            .Select(steps => steps.OrderBy(step => step.Step).TakeWhile((step, i) => i == 0 || IsAchieved(player, step)).ToList());
    }

    private static List<Goods> RewardOf(Player player, List<UserAchievementData> steps) =>
        Goods.Sorted(player.Call.Tables, steps.SelectMany(step => Goods.OfReward(player.Call.Tables, step.RewardId)));

    private static bool IsAchieved(Player player, UserAchievementData row) => player.Tally(row.QuestObjectType, row.QuestObjectId) >= row.QuestObjectValue;
}
