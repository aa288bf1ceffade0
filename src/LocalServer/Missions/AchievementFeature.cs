using LocalServer.Inventory;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Tables;

namespace LocalServer.Missions;

/// <summary>Goals for an account's whole life. Each group shows its next step, and leaves the list after its last.</summary>
internal sealed class AchievementFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetAchievementList, call => new AchievementListResponse { Achievements = List(call.Player) });
        routes.Map(MissionApi.ReceiveAchievementReward, Receive);
    }

    public static int CountDue(Player player) => NextSteps(player).Count(row => IsAchieved(player, row));

    private static List<Achievement> List(Player player) =>
    [
        .. NextSteps(player).Select(row => new Achievement
        {
            Id = row.Id,
            MetaId = row.Id,
            Object = row.QuestObjectType.ToString(),
            ObjectValue = row.QuestObjectValue,
            ObjectId = row.QuestObjectId,
            GroupId = row.GroupId,
            Step = row.Step,
            RewardId = row.RewardId,
            Rewards = Goods.OfReward(player.Call.Tables, row.RewardId).ConvertAll(goods => goods.Preview()),
            AccCount = (int)Math.Min(player.Tally(row.QuestObjectType, row.QuestObjectId), row.QuestObjectValue),
            Achieved = IsAchieved(player, row),
        }),
    ];

    private static AchievementRewardReceiveResponse Receive(Call call, AchievementRewardReceiveRequest request)
    {
        UserAchievementData row = call.Tables.UserAchievementRepository.Get(request.Id) ?? throw new Refusal(QvErrorCode.ECA_ACHIEVEMENT_NOT_FOUND_DATA);
        Dictionary<int, int> taken = call.Player.State<AchievementState>().StepByGroup;
        Refusal.If(row.Step <= taken.GetValueOrDefault(row.GroupId), QvErrorCode.ECA_ACHIEVEMENT_DUPLICATED_REQUEST);
        Refusal.Unless(NextSteps(call.Player).Contains(row) && IsAchieved(call.Player, row), QvErrorCode.ECA_ACHIEVEMENT_NOT_YET_ACHIEVED);

        // Whoever comes after months has done many steps, and takes them all at once.
        List<UserAchievementData> done =
            [.. call.Tables.UserAchievementRepository.GetValues().Where(step => step.GroupId == row.GroupId && step.Step >= row.Step && IsAchieved(call.Player, step))];
        taken[row.GroupId] = done.Max(static step => step.Step);
        Receipt receipt = call.Player.Grant(TransactionReason.MissionAchievementReward, done.SelectMany(step => Goods.OfReward(call.Tables, step.RewardId)));
        return new AchievementRewardReceiveResponse { Rewards = receipt.All, Achievements = List(call.Player) };
    }

    private static IEnumerable<UserAchievementData> NextSteps(Player player)
    {
        Dictionary<int, int> taken = player.State<AchievementState>().StepByGroup;
        return player.Call.Tables.UserAchievementRepository.GetValues().Where(row => row.Step == taken.GetValueOrDefault(row.GroupId) + 1);
    }

    private static bool IsAchieved(Player player, UserAchievementData row) => player.Tally(row.QuestObjectType, row.QuestObjectId) >= row.QuestObjectValue;
}
