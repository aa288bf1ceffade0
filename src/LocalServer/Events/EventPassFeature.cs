using LocalServer.Inventory;
using LocalServer.Missions;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>The steps of an event's pass: taking their rewards, and buying the next one.</summary>
internal sealed class EventPassFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.ReceiveEventSeasonPassReward, Receive);
        routes.Map(MissionApi.EventSeasonPassUnlock, BuyNextStep);
    }

    private static EventSeasonPassRewardResponse Receive(Call call, Request.ReceiveEventSeasonPassRewardRequest request)
    {
        Refusal.If(request.MetaId is not { Count: > 0 }, QvErrorCode.ECM_MISSION_IS_EMPTY);
        RunningEvent running = new EventBook(call.Player).Get(EventType.EventSeasonPass, request.GroupNum);
        PassTrack pass = running.Run.Pass!;

        var goods = new List<Goods>();
        foreach (int id in request.MetaId)
        {
            PassStep step = running.Steps.FirstOrDefault(each => each.Id == id) ?? throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_USER_ACHIVEMENT_REWARD_NOT_FOUND);
            Refusal.If(pass.Points < step.Points, QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED);
            Refusal.Unless(pass.IsDue(step), QvErrorCode.ECM_MISSION_ALREDY_RECEIVED);
            goods.AddRange(pass.Take(call.Tables, [step]));
        }

        return new EventSeasonPassRewardResponse
        {
            GroupNum = running.Group,
            Acquires = call.Player.Grant(TransactionReason.MissionEventSeasonPassReward, goods).All,
            EventSeasonPass = EventRecords.PassOf(running),
        };
    }

    private static EventSeasonPassNextStepUnlockResponse BuyNextStep(Call call, Request.EventSeasonPassNextStepUnlockRequest request)
    {
        RunningEvent running = new EventBook(call.Player).Get(EventType.EventSeasonPass, request.GroupNum);
        Refusal.Unless(running.Run.IsShown, QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME, "The run for which it was meant has ended.");
        PassTrack pass = running.Run.Pass!;
        EventSeasonPassRewardData? next = call.Tables.EventSeasonPassRewardRepository.GetCurrentStepData(running.Group, pass.StepOn(running.Steps) + 1);
        Refusal.If(next == null, QvErrorCode.ECM_MISSION_EVENT_FAILED_SEASON_PASS_NEXT_UNLOCK_TRANSACTION, "The last step is reached.");

        // A whole step's worth, so that the points already earned towards it are not lost.
        pass.Points = Math.Clamp(pass.Points + next.NextLvUnlockPoint, next.LvUpGoalPoint, running.Steps.Last().Points);
        Goods price = next.NextLvUnlockType == NextLvUnlockType.Currency
            ? Goods.Currency(next.NextLvUnlockId, next.NextLvUnlockAmount)
            : Goods.Item(next.NextLvUnlockId, next.NextLvUnlockAmount);
        return new EventSeasonPassNextStepUnlockResponse
        {
            MetaId = next.Id,
            Consumes = call.Player.Pay(TransactionReason.MissionEventSeasonPassNextUnlock, price),
            SeasonPassPoint = pass.Points,
            EventSeasonPass = EventRecords.PassOf(running),
        };
    }
}
