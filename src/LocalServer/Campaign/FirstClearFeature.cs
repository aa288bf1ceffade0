using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Tables;

namespace LocalServer.Campaign;

/// <summary>When the first player in the world wins one of the listed stages, everybody may fetch a reward.</summary>
internal sealed class FirstClearFeature : IFeature
{
    /// <summary>What was won before the world opened was won by one of this many made-up players.</summary>
    private const int Pioneers = 30;

    public void Map(Routes routes)
    {
        routes.Map(CampaignApi.GetFirstClearList, List);
        routes.Map(CampaignApi.FirstClearReward, Reward);
    }

    public static void NoteWin(Player player, int stageId)
    {
        Call call = player.Call;
        if (call.Tables.RankingFirstAchievedRepository.FirstClearCampaignExist(stageId) && FirstToWin(call, stageId) == null)
            call.World<FirstClearState>().UserByStage[stageId] = player.Id;
    }

    private static StageFirstClearResponse List(Call call) => new()
    {
        FirstClearStages =
        [
            .. from goal in call.Tables.RankingFirstAchievedRepository.FirstClearCampaignDic.Values
               orderby goal.Id
               let first = FirstToWin(call, goal.RankingObjectId)
               where first != null
               select new FirstClearStage
               {
                   UserId = first.UserId,
                   StageId = goal.RankingObjectId,
                   ThumbnailMetaId = first.Account.ThumbnailId,
                   FrameMetaId = first.Account.FrameId,
                   Nickname = first.Nickname,
                   RankingFirstAchievedDataId = goal.Id,
               },
        ],
        ReceiveStageIds = call.Player.State<CampaignState>().FirstClearsRewarded,
    };

    private static StageFirstClearRewardResponse Reward(Call call, StageFirstClearRewardRequest request)
    {
        RankingFirstAchievedData goal = call.Tables.RankingFirstAchievedRepository.GetCampaignStageClear(request.StageId)
            ?? throw new Refusal(QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_CAMPAIGN_DATA);
        Refusal.If(FirstToWin(call, request.StageId) == null, QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_HISTORY);
        List<int> rewarded = call.Player.State<CampaignState>().FirstClearsRewarded;
        Refusal.If(rewarded.Contains(request.StageId), QvErrorCode.ECC_CAMPAIGN_ALREADY_RECEIVE_FIRST_CLEAR_REWARD);
        rewarded.Add(request.StageId);
        Receipt won = call.Player.GrantReward(TransactionReason.CampaignFirstClearReward, goal.RewardId);
        return new StageFirstClearRewardResponse
        {
            StageId = request.StageId,
            ClearAcquires = won.Acquires,
            LevelUpAcquires = won.LevelUpAcquires,
            LevelUpItemCapacities = won.LevelUpItemCapacities,
            ExpReward = won.ExpReward,
        };
    }

    private static Person? FirstToWin(Call call, int stageId)
    {
        if (call.World<FirstClearState>().UserByStage.TryGetValue(stageId, out long userId) && call.People.Find(userId) is { } real) return real;
        if (CampaignProgress.StageIdAt(call, call.People.ProgressOf(0)) < stageId) return null;

        int early = Enumerable.Range(0, Pioneers).Count(place => CampaignProgress.StageIdAt(call, Crowd.ProgressOf(place, age: 0)) >= stageId);
        return call.People.MadeUp(new SeededDice("first clear", stageId).Below(Math.Max(1, early)));
    }
}
