using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Expedition;
using QvApiModels.Expedition.Enums;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Expedition;

/// <summary>Heroes and helpers on errands. No request has a transaction id: each moves its slot into another state, so none works twice.</summary>
internal sealed class ExpeditionFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(ExpeditionApi.GetExpeditionLobby, Lobby);
        routes.Map(ExpeditionApi.List, call => new ExpeditionListResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) });
        routes.Map(ExpeditionApi.Start, Start);
        routes.Map(ExpeditionApi.GiveUp, GiveUp);
        routes.Map(ExpeditionApi.Done, Done);
        routes.Map(ExpeditionApi.Reset, Reset);
        routes.Map(ExpeditionApi.ResetComplete, CompleteReset);
    }

    private static ExpeditionLobbyResponse Lobby(Call call) => new()
    {
        ExpeditionSummary = new ExpeditionSummary
        {
            CompletedCount = Slots(call).Count(slot => slot.State == ExpeditionState.Expedition && slot.ExpeditionExpireTime <= Now(call)),
            RequestRefreshedCount = Slots(call).Count(slot => slot.State == ExpeditionState.Reset && slot.ResetExpireTime <= Now(call)),
        },
    };

    private static ExpeditionStartResponse Start(Call call, ExpeditionStartRequest request)
    {
        ExpeditionSlot slot = SlotIn(call, request.SlotId, ExpeditionState.Ready);
        ExpeditionData errand = call.Tables.ExpeditionRepository.GetOrThrow(slot.ExpeditionMetaId);
        List<int> heroes = request.HeroMetaIds ?? [], helpers = request.HelperIds ?? [];
        CheckParty(call, errand, heroes, helpers);

        (slot.State, slot.HeroMetaIds, slot.Helpers) = (ExpeditionState.Expedition, heroes, helpers);
        slot.ExpeditionExpireTime = InMinutes(call, errand.ExpeditionMinute);
        call.Player.State<ExpeditionBoard>().ConditionsMet[slot.SlotId] = slot.ExpeditionBonusConditionMetaIds!.Count(id => IsMet(call, slot, id));
        call.Player.Did(QuestObject.ExpeditionStart, 1, errand.Id);
        return new ExpeditionStartResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static void CheckParty(Call call, ExpeditionData errand, List<int> heroes, List<int> helpers)
    {
        var roster = call.Player.Heroes;
        Refusal.If(heroes.Count != errand.RequiredHeroAmount, QvErrorCode.ECE_EXPEDITION_REQUIRE_AMOUNT_HERO);
        Refusal.If(helpers.Count != errand.RequiredHelperAmount, QvErrorCode.ECE_EXPEDITION_REQUIRE_AMOUNT_HELPER);
        Refusal.If(heroes.Distinct().Count(unit => roster.FindByUnit(unit) != null) < heroes.Count, QvErrorCode.ECE_EXPEDITION_INVALID_HERO);
        Refusal.If(helpers.Distinct().Count(roster.HasHelper) < helpers.Count, QvErrorCode.ECE_EXPEDITION_INVALID_HELPER);
        Refusal.If(Slots(call).Exists(other => other.HeroMetaIds!.Exists(heroes.Contains)), QvErrorCode.ECE_EXPEDITION_HERO_EXPEDITION_STATE);
        Refusal.If(Slots(call).Exists(other => other.Helpers!.Exists(helpers.Contains)), QvErrorCode.ECE_EXPEDITION_HELPER_EXPEDITION_STATE);
    }

    private static bool IsMet(Call call, ExpeditionSlot slot, int conditionId)
    {
        BonusConditionType condition = call.Tables.ExpeditionBonusConditionRepository.GetOrThrow(conditionId).BonusConditionType;
        return slot.HeroMetaIds!.Exists(id => Logics.Expedition.IsMetByHero(condition, call.Tables.UnitRepository.GetOrThrow(id), call.Player.Heroes.FindByUnit(id)!.IsAwaken))
            || slot.Helpers!.Exists(id => Logics.Expedition.IsMetByGrade(condition, call.Tables.HelperRepository.GetOrThrow(id).BirthGrade));
    }

    /// <summary>The offer stays, or giving up would be a reset without the wait. A party that is back already keeps what it has brought.</summary>
    private static ExpeditionGiveUpResponse GiveUp(Call call, ExpeditionGiveUpRequest request)
    {
        ExpeditionSlot slot = SlotIn(call, request.SlotId, ExpeditionState.Expedition);
        if (Now(call) < slot.ExpeditionExpireTime) (slot.State, slot.ExpeditionExpireTime, slot.HeroMetaIds, slot.Helpers) = (ExpeditionState.Ready, 0, [], []);
        return new ExpeditionGiveUpResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static ExpeditionDoneResponse Done(Call call, ExpeditionDoneRequest request)
    {
        ExpeditionSlot slot = SlotIn(call, request.SlotId, ExpeditionState.Expedition);
        List<RewardItem> paid = EndWait(call, slot.ExpeditionExpireTime, request.IsSkipWaiting, TransactionReason.ExpeditionReward);
        ExpeditionDoneResponse answer = new Homecoming(call.Player, slot, call.Player.State<ExpeditionBoard>().ConditionsMet[slot.SlotId]).Unpack();
        call.Player.Did(QuestObject.ExpeditionCompletion, 1, slot.ExpeditionMetaId);
        (answer.ExpeditionSlots, answer.CurrentTime, answer.Consumes) = (Renew(call, slot), Now(call), paid);
        return answer;
    }

    private static ExpeditionResetResponse Reset(Call call, ExpeditionResetRequest request)
    {
        ExpeditionSlot slot = SlotIn(call, request.SlotId, ExpeditionState.Ready);
        slot.State = ExpeditionState.Reset;
        slot.ResetExpireTime = InMinutes(call, call.Tables.ConstantRepository.GetInt(ConstantKeys.Expedition_Reset_Minute));
        return new ExpeditionResetResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static ExpeditionResetCompleteResponse CompleteReset(Call call, ExpeditionResetCompleteRequest request)
    {
        ExpeditionSlot slot = SlotIn(call, request.SlotId, ExpeditionState.Reset);
        List<RewardItem> paid = EndWait(call, slot.ResetExpireTime, request.IsSkipWaiting, TransactionReason.ExpeditionReset);
        return new ExpeditionResetCompleteResponse { ExpeditionSlots = Renew(call, slot), CurrentTime = Now(call), Consumes = paid };
    }

    /// <summary>Takes the price of what is left of a wait; a wait that is over is free.</summary>
    private static List<RewardItem> EndWait(Call call, long end, bool mayPay, TransactionReason reason)
    {
        Refusal.If(Now(call) < end && !mayPay, QvErrorCode.ECE_EXPEDITION_INVALID_EXPIRE_TIME);
        var price = Goods.Currency(call.Tables.ConstantRepository.GetInt(ConstantKeys.Expedition_Currency), Logics.Expedition.GetImmediateCompletionCost(end - Now(call)));
        return call.Player.Pay(reason, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT, price);
    }

    private static List<ExpeditionSlot> Renew(Call call, ExpeditionSlot slot)
    {
        List<ExpeditionSlot> slots = Slots(call);
        slots[slot.SlotId] = Offers.Draw(call.Player, slot.SlotId, slots);
        return slots;
    }

    private static ExpeditionSlot SlotIn(Call call, int slotId, ExpeditionState state)
    {
        UnlockFeature.Demand(call.Player, ContentsType.Expedition);
        ExpeditionSlot slot = Slots(call).ElementAtOrDefault(slotId) ?? throw new Refusal(QvErrorCode.ECE_EXPEDITION_NOT_FOUND_SLOT_ID);
        Refusal.If(slot.State != state, QvErrorCode.ECE_EXPEDITION_INVALID_STATE);
        return slot;
    }

    private static List<ExpeditionSlot> Slots(Call call)
    {
        List<ExpeditionSlot> slots = call.Player.State<ExpeditionBoard>().Slots;
        int count = call.Tables.ConstantRepository.GetInt(ConstantKeys.Expedition_Slot_Count);
        while (slots.Count < count) slots.Add(Offers.Draw(call.Player, slots.Count, slots));
        return slots;
    }

    private static long Now(Call call) => call.Now.ToUnixTimeSeconds();

    private static long InMinutes(Call call, int minutes) => call.Now.AddMinutes(minutes).ToUnixTimeSeconds();
}
