using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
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

    public static void NoteWin(Player player, int stageId) => MilestonesOf(player.Call).Note(player, goal => goal.RankingObjectId == stageId);

    private static StageFirstClearResponse List(Call call) => new()
    {
        FirstClearStages =
        [
            .. from reached in MilestonesOf(call).Reached
               let first = reached.First
               select new FirstClearStage
               {
                   UserId = first.UserId,
                   StageId = reached.Goal.RankingObjectId,
                   ThumbnailMetaId = first.Account.ThumbnailId,
                   FrameMetaId = first.Account.FrameId,
                   Nickname = reached.Nickname,
                   RankingFirstAchievedDataId = reached.Goal.Id,
               },
        ],
        ReceiveStageIds = [.. MilestonesOf(call).Rewarded.Select(goal => goal.RankingObjectId)],
    };

    private static StageFirstClearRewardResponse Reward(Call call, StageFirstClearRewardRequest request)
    {
        RankingFirstAchievedData goal = call.Tables.RankingFirstAchievedRepository.GetCampaignStageClear(request.StageId)
            ?? throw new Refusal(QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_CAMPAIGN_DATA);
        Receipt won = MilestonesOf(call).Reward(goal, TransactionReason.CampaignFirstClearReward,
            QvErrorCode.ECC_CAMPAIGN_NOT_EXIST_FIRST_CLEAR_HISTORY, QvErrorCode.ECC_CAMPAIGN_ALREADY_RECEIVE_FIRST_CLEAR_REWARD);
        return won.Into(new StageFirstClearRewardResponse { StageId = request.StageId });
    }

    private static Milestones MilestonesOf(Call call) => new(call, RankingObjectType.CampaignStageClear, goal => MadeUpPioneer(call, goal.RankingObjectId));

    private static Person? MadeUpPioneer(Call call, int stageId)
    {
        if (CampaignProgress.Of(call, CampaignProgress.Swapped(0), call.People.Age).StageId < stageId) return null;

        int early = Enumerable.Range(0, Pioneers).Count(place => CampaignProgress.Of(call, CampaignProgress.Swapped(place), age: 0).StageId >= stageId);
        return call.People.MadeUp(CampaignProgress.Swapped(new SeededDice("first clear", stageId).Below(Math.Max(1, early))));
    }
}
