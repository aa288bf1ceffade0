using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>The battles at the fields of an operation. Each field is won once, in any order.</summary>
internal sealed class AdventFieldFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.GetFieldDecks, Decks).Needs(ContentsType.Advent);
        routes.Map(HelperApi.PrepareField, Prepare).Needs(ContentsType.Advent);
        routes.Map(HelperApi.ContinueField, Continue).Needs(ContentsType.Advent);
        routes.Map(HelperApi.ResultField, Finish).Needs(ContentsType.Advent);
    }

    private static AdventFieldDeckResponse Decks(Call call)
    {
        Parade parade = Parade.Named(call, call.Path<int>(0));
        List<Lineup> decks = call.Player.State<AdventProgress>().FieldDecks is { Count: > 0 } own ? own : parade.Battle.Decks;
        return new AdventFieldDeckResponse { Decks = decks.ConvertAll(deck => deck.As<Deck>()) };
    }

    private static AdventFieldPrepareResponse Prepare(Call call, AdventFieldPrepareRequest request)
    {
        Parade parade = Parade.Entered(call, request.AdventLobbyId);
        March march = parade.March;
        Refusal.Unless(march.FieldIds.Contains(request.FieldId), QvErrorCode.ECA_ADVENT_FIELD_ENTITY_NOT_EXIST);
        Refusal.If(march.ClearedFieldIds.Contains(request.FieldId), QvErrorCode.ECA_ADVENT_FIELD_ALREADY_CLEAR);
        parade.Battle.Begin(request.FieldId, Lineup.Of(request.Deck), unitIds: null);
        march.OpenFieldId = request.FieldId;

        AdventProgress state = call.Player.State<AdventProgress>();
        state.FieldDecks = Lineup.Of(request.Deck)!.Before(state.FieldDecks);
        state.LastField = null;
        return new AdventFieldPrepareResponse { FiledId = request.FieldId };
    }

    private static AdventFieldContinueResponse Continue(Call call, AdventFieldContinueRequest request)
    {
        Parade parade = Parade.Named(call, request.AdventLobbyId);
        Refusal.Unless(parade.Season.Battles.Holds(call.NowMs), QvErrorCode.ECA_ADVENT_BATTLE_TIME_OVER);
        Refusal.Unless(IsOpen(parade, request.FieldId), QvErrorCode.ECA_ADVENT_FIELD_HISTORY_NOT_EXIST, "No such battle goes on.");
        BattleTicket ticket = parade.Battle.Continue(request.FieldId);
        return new AdventFieldContinueResponse { ContinueCount = ticket.ContinueCount, Consumes = ticket.ContinuePrice };
    }

    /// <summary>
    /// A result that does not count is answered as not cleared, which takes the player back to the lobby. After a refusal the client
    /// could only send it again, for ever.
    /// </summary>
    private static AdventFieldResultResponse Finish(Call call, AdventFieldResultRequest request)
    {
        AdventProgress state = call.Player.State<AdventProgress>();
        if (state.LastField?.FieldId == request.FieldId) return state.LastField.Answer;
        if (Parade.Find(call.Player, request.AdventLobbyId) is not { } parade || !IsOpen(parade, request.FieldId))
            return Answer(isClear: false, call.Player.Grant(TransactionReason.AdventFieldClear));

        BattleTicket ticket = parade.Battle.Open(request.FieldId);
        bool isSameTroop = request.Deck?.HeroIds?.SequenceEqual(ticket.SlotIds) == true;
        bool isPossible = BattleLog.HadTimeToWin(ticket, HealthOn(call, request.FieldId, parade.Operation.MobLv), call.NowMs);
        bool isClear = request.IsClear && isSameTroop && isPossible && parade.Season.Battles.Holds(call.NowMs);
        parade.March.OpenFieldId = 0;
        parade.Battle.Abandon();
        Receipt receipt = call.Player.GrantReward(TransactionReason.AdventFieldClear, isClear ? RewardOf(call, request.FieldId, parade.Operation.Difficulty) : 0);
        if (isClear)
        {
            parade.March.ClearedFieldIds.Add(request.FieldId);
            parade.Did(QuestObject.AdventFieldClear, 1, request.FieldId);
        }

        state.LastField = new AdventProgress.FieldOutcome(request.FieldId, Answer(isClear, receipt));
        return state.LastField.Answer;
    }

    /// <summary>A battle in another parade has taken the place of one that was left open.</summary>
    private static bool IsOpen(Parade parade, int fieldId) => fieldId != 0 && parade.Progress.March?.OpenFieldId == fieldId && parade.Battle.IsOpen(fieldId);

    private static int RewardOf(Call call, int fieldId, AdventDifficulty difficulty) => StageOf(call, fieldId).ClearRewardIdAt(difficulty);

    private static AdventData StageOf(Call call, int fieldId) =>
        call.Tables.AdventRepository.GetOrThrow(call.Tables.AdventFieldRepository.GetOrThrow(fieldId).AdventId);

    /// <summary>That of the first wave, which every field has.</summary>
    private static long HealthOn(Call call, int fieldId, int level)
    {
        AdventData stage = StageOf(call, fieldId);
        return TroopLimits.HealthOfMonsters(
            call.Tables, (stage.W1M1Unit, level), (stage.W1M2Unit, level), (stage.W1M3Unit, level), (stage.W1M4Unit, level), (stage.W1M5Unit, level));
    }

    private static AdventFieldResultResponse Answer(bool isClear, Receipt receipt) =>
        receipt.Into(new AdventFieldResultResponse { IsClear = isClear });
}
