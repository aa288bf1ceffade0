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

/// <summary>Heroes and helpers on errands. No request has a transaction id: one that finds its work done already hears so again.</summary>
internal sealed class ExpeditionFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(ExpeditionApi.GetExpeditionLobby, Lobby);
        routes.Map(ExpeditionApi.List, call => new ExpeditionListResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) });
        routes.Map(ExpeditionApi.Start, Start).Needs(ContentsType.Expedition);
        routes.Map(ExpeditionApi.GiveUp, GiveUp).Needs(ContentsType.Expedition);
        routes.Map(ExpeditionApi.Done, Done).Needs(ContentsType.Expedition);
        routes.Map(ExpeditionApi.Reset, Reset).Needs(ContentsType.Expedition);
        routes.Map(ExpeditionApi.ResetComplete, CompleteReset).Needs(ContentsType.Expedition);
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
        ExpeditionSlot slot = SlotOf(call, request.SlotId);
        List<int> heroes = request.HeroMetaIds ?? [], helpers = request.HelperIds ?? [];
        bool isRepeat = slot.State == ExpeditionState.Expedition && slot.HeroMetaIds!.SequenceEqual(heroes) && slot.Helpers!.SequenceEqual(helpers);
        if (!isRepeat) SendOff(call, slot, heroes, helpers);
        return new ExpeditionStartResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static void SendOff(Call call, ExpeditionSlot slot, List<int> heroes, List<int> helpers)
    {
        Occupy(call, slot, ExpeditionState.Expedition);
        ExpeditionData errand = call.Tables.ExpeditionRepository.GetOrThrow(slot.ExpeditionMetaId);
        CheckParty(call, errand, heroes, helpers);

        (slot.HeroMetaIds, slot.Helpers) = (heroes, helpers);
        slot.ExpeditionExpireTime = InMinutes(call, errand.ExpeditionMinute);
        BoardOf(call).ConditionsMet[slot.SlotId] = slot.ExpeditionBonusConditionMetaIds!.Count(id => IsMet(call, slot, id));
        call.Player.Did(QuestObject.ExpeditionStart, 1, errand.Id);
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
        ExpeditionSlot slot = SlotOf(call, request.SlotId);
        Refusal.If(slot.State == ExpeditionState.Reset, QvErrorCode.ECE_EXPEDITION_INVALID_STATE);
        if (Now(call) < slot.ExpeditionExpireTime) (slot.State, slot.ExpeditionExpireTime, slot.HeroMetaIds, slot.Helpers) = (ExpeditionState.Ready, 0, [], []);
        return new ExpeditionGiveUpResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static ExpeditionDoneResponse Done(Call call, ExpeditionDoneRequest request)
    {
        ExpeditionSlot slot = SlotOf(call, request.SlotId);
        if (slot.State == ExpeditionState.Expedition) Welcome(call, slot, request.IsSkipWaiting);
        ExpeditionDoneResponse report = BoardOf(call).Reports.GetValueOrDefault(slot.SlotId) ?? throw new Refusal(QvErrorCode.ECE_EXPEDITION_INVALID_STATE);
        return new ExpeditionDoneResponse
        {
            ExpeditionSlots = Slots(call),
            CurrentTime = Now(call),
            ExpeditionMetaId = report.ExpeditionMetaId,
            Consumes = report.Consumes,
            Acquires = report.Acquires,
            Diary = report.Diary,
            ResultView = report.ResultView,
        };
    }

    private static void Welcome(Call call, ExpeditionSlot slot, bool mayPay)
    {
        ExpeditionBoard board = BoardOf(call);
        List<RewardItem> paid = EndWait(call, slot.ExpeditionExpireTime, mayPay, TransactionReason.ExpeditionReward);
        ExpeditionDoneResponse report = board.Reports[slot.SlotId] = new Homecoming(call.Player, slot, board.ConditionsMet[slot.SlotId]).Unpack();
        report.Consumes = paid;
        call.Player.Did(QuestObject.ExpeditionCompletion, 1, slot.ExpeditionMetaId);
        Renew(call, slot);
    }

    private static ExpeditionResetResponse Reset(Call call, ExpeditionResetRequest request)
    {
        ExpeditionSlot slot = SlotOf(call, request.SlotId);
        if (slot.State != ExpeditionState.Reset)
        {
            Occupy(call, slot, ExpeditionState.Reset);
            slot.ResetExpireTime = InMinutes(call, call.Tables.ConstantRepository.GetInt(ConstantKeys.Expedition_Reset_Minute));
        }

        return new ExpeditionResetResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call) };
    }

    private static ExpeditionResetCompleteResponse CompleteReset(Call call, ExpeditionResetCompleteRequest request)
    {
        ExpeditionSlot slot = SlotOf(call, request.SlotId);
        Dictionary<int, List<RewardItem>> prices = BoardOf(call).ResetPrices;
        if (slot.State == ExpeditionState.Reset)
        {
            prices[slot.SlotId] = EndWait(call, slot.ResetExpireTime, request.IsSkipWaiting, TransactionReason.ExpeditionReset);
            Renew(call, slot);
        }

        List<RewardItem> paid = prices.GetValueOrDefault(slot.SlotId) ?? throw new Refusal(QvErrorCode.ECE_EXPEDITION_INVALID_STATE);
        return new ExpeditionResetCompleteResponse { ExpeditionSlots = Slots(call), CurrentTime = Now(call), Consumes = paid };
    }

    /// <summary>Takes the price of what is left of a wait; a wait that is over is free.</summary>
    private static List<RewardItem> EndWait(Call call, long end, bool mayPay, TransactionReason reason)
    {
        Refusal.If(Now(call) < end && !mayPay, QvErrorCode.ECE_EXPEDITION_INVALID_EXPIRE_TIME);
        return call.Player.Pay(reason, QvErrorCode.ECE_EXPEDITION_NOT_ENOUGH_CURRENCY_AMOUNT,
            Goods.Of(Logics.Prices.GetExpeditionSkip(call.Tables.ConstantRepository, end - Now(call))));
    }

    /// <summary>Who gives a slot something new to do has heard how the last thing ended.</summary>
    private static void Occupy(Call call, ExpeditionSlot slot, ExpeditionState state)
    {
        Refusal.If(slot.State != ExpeditionState.Ready, QvErrorCode.ECE_EXPEDITION_INVALID_STATE);
        slot.State = state;
        BoardOf(call).Reports.Remove(slot.SlotId);
        BoardOf(call).ResetPrices.Remove(slot.SlotId);
    }

    private static void Renew(Call call, ExpeditionSlot slot) => Slots(call)[slot.SlotId] = Offers.Draw(call.Player, slot.SlotId, Slots(call));

    private static ExpeditionSlot SlotOf(Call call, int slotId)
    {
        return Slots(call).ElementAtOrDefault(slotId) ?? throw new Refusal(QvErrorCode.ECE_EXPEDITION_NOT_FOUND_SLOT_ID);
    }

    private static ExpeditionBoard BoardOf(Call call) => call.Player.State<ExpeditionBoard>();

    private static List<ExpeditionSlot> Slots(Call call)
    {
        List<ExpeditionSlot> slots = BoardOf(call).Slots;
        int count = call.Tables.ConstantRepository.GetInt(ConstantKeys.Expedition_Slot_Count);
        while (slots.Count < count) slots.Add(Offers.Draw(call.Player, slots.Count, slots));
        for (int i = 0; i < slots.Count; i++)
            if (!IsKnown(call, slots[i])) slots[i] = Offers.Draw(call.Player, i, slots);
        return slots;
    }

    /// <summary>An errand that an update has taken away makes room for another.</summary>
    private static bool IsKnown(Call call, ExpeditionSlot slot) => call.Tables.ExpeditionRepository.Get(slot.ExpeditionMetaId) != null
        && slot.ExpeditionBonusConditionMetaIds!.TrueForAll(id => call.Tables.ExpeditionBonusConditionRepository.Get(id) != null);

    private static long Now(Call call) => call.Now.ToUnixTimeSeconds();

    private static long InMinutes(Call call, int minutes) => call.Now.AddMinutes(minutes).ToUnixTimeSeconds();
}
