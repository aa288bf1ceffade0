using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>The advent's lobbies, the scouting quests, and the choice of an operation.</summary>
internal sealed class AdventLobbyFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.GetLobby, Lobbies);
        routes.Map(HelperApi.GetScoutingQuestReward, ClaimQuest).Needs(ContentsType.Advent);
        routes.Map(HelperApi.SearchOperation, Search).Needs(ContentsType.Advent);
        routes.Map(HelperApi.SelectOperation, Select).Needs(ContentsType.Advent);
        routes.Map(HelperApi.GetField, call => FieldOf(Parade.Named(call, call.Path<int>(0)))).Needs(ContentsType.Advent);
        routes.Map(HelperApi.AbandonOperation, Abandon).Needs(ContentsType.Advent);
        routes.OnDeed.Add(Scouting.Count);
        routes.OnPostboxOpened.Add(static player =>
        {
            // Whoever leaves the game open over midnight asks for no lobbies on the new day.
            if (player.Call.Find<AdventProgress>(player.Id) != null) Parade.Of(player).ForEach(Welcome);
        });
    }

    /// <summary>Every player asks for this at the start, also those to whom the advent is still closed.</summary>
    private static AdventLobbyResponse Lobbies(Call call, AdventLobbyRequest request)
    {
        List<Parade> inTown = Parade.Of(call.Player).FindAll(parade => parade.Season.IsInTown);
        if (inTown.Count == 0 && UnlockFeature.IsOpen(call.Player, ContentsType.Advent)) call.Player.Did(QuestObject.AdventRestDayLobbyEnter);
        inTown.ForEach(Welcome);
        AdventSeason next = AdventSeason.Next(call);
        return new AdventLobbyResponse { Lobbies = [.. inTown.Select(Describe), .. next.IsAnnounced ? [Announce(next)] : Array.Empty<AdventLobby>()] };
    }

    private static void Welcome(Parade parade)
    {
        if (!parade.Season.AdmitsEntries || !UnlockFeature.IsOpen(parade.Player, ContentsType.Advent)) return;

        Call call = parade.Player.Call;
        if (parade.Progress.Offers.Count == 0) parade.DrawOffers();
        if (parade.Progress.InvitedDay != call.Today) parade.Invite();
        parade.Progress.InvitedDay = call.Today;
    }

    private static AdventLobby Announce(AdventSeason season)
    {
        (AdventState state, Period time) = season.Phase;
        return new AdventLobby
        {
            Id = season.Row.Id,
            SeasonId = season.Number,
            AdventState = state,
            StartAt = time.Start,
            EndAt = time.End,
            SeasonStartAt = season.Scouting.Start,
            // The list of lobbies counts down to this one, and must ask again when the state changes.
            SeasonEndAt = time.End,
            ClearScoutingQuests = [],
        };
    }

    private static AdventLobby Describe(Parade parade)
    {
        var standings = new AdventStandings(parade.Player.Call, parade.Season);
        AdventLobby lobby = Announce(parade.Season);
        lobby.OperationIds = [.. parade.Progress.Offers];
        lobby.SelectOperationId = lobby.AdventState == AdventState.Season ? parade.Progress.March?.OperationId ?? 0 : 0;
        lobby.ScoutingQuest = parade.Scouting.Current;
        lobby.ClearScoutingQuests = parade.Scouting.Cleared;
        lobby.Order = standings.OrderOf(parade.Player.Id);
        lobby.TotalUser = standings.Count;
        lobby.First = standings.Top(1).FirstOrDefault();
        lobby.SeasonReward = parade.WaitingRewards.Count > 0;
        return lobby;
    }

    private static AdventScoutingQuestRewardResponse ClaimQuest(Call call, AdventScoutingQuestRewardRequest request)
    {
        Scouting scouting = Parade.Named(call, request.AdventLobbyId).Scouting;
        Receipt receipt = scouting.Claim(request.QuestId);
        return new AdventScoutingQuestRewardResponse
        {
            AdventLobbyId = request.AdventLobbyId,
            ClearAcquires = receipt.All,
            NextScoutingQuest = scouting.Current,
            ClearScoutingQuests = scouting.Cleared,
        };
    }

    private static SearchOperationResponse Search(Call call, SearchOperationRequest request)
    {
        Parade parade = Choosing(call, request.AdventLobbyId);
        AdventLobbyData row = parade.Season.Row;
        List<RewardItem> paid = call.Player.Pay(TransactionReason.AdventOperationRefresh, Goods.Currency(row.OperationRenewCostId, row.OperationRenewCostValue));
        parade.DrawOffers();
        return new SearchOperationResponse { AdventLobbyId = row.Id, OperationIds = [.. parade.Progress.Offers], Consumes = paid };
    }

    private static SelectOperationResponse Select(Call call, SelectOperationRequest request)
    {
        Parade parade = Choosing(call, request.AdventLobbyId);
        Refusal.Unless(parade.Progress.Offers.Contains(request.OperationId), QvErrorCode.ECA_ADVENT_OPERATION_NOT_IN_CANDIDATE);
        AdventOperationData operation = call.Tables.AdventOperationRepository.GetOrThrow(request.OperationId);
        List<RewardItem> paid = call.Player.Pay(TransactionReason.AdventOperationSelect, Goods.Currency(operation.CurrencyId, operation.CurrencyCost));
        BossChain boss = BossChain.Behind(call.Tables, operation);
        parade.Progress.March = new March
        {
            OperationId = operation.Id,
            FieldIds = DrawFields(call, parade.Season.Row),
            BossListId = boss.ListId,
            Health = boss[0].Health,
        };
        parade.Did(QuestObject.AdventUseAp, operation.CurrencyCost, operation.CurrencyId);
        AdventFieldResponse field = FieldOf(parade);
        return new SelectOperationResponse { Field = field.Field, BossRaid = field.BossRaid, Consumes = paid };
    }

    private static Parade Choosing(Call call, int lobbyId)
    {
        Parade parade = Parade.Entered(call, lobbyId);
        Refusal.If(parade.Progress.March != null, QvErrorCode.ECA_ADVENT_OPERATION_ALREADY_SELECTED);
        return parade;
    }

    /// <summary>No two of one kind. The elite ones are drawn first, because there are fewer of them.</summary>
    private static List<int> DrawFields(Call call, AdventLobbyData lobby)
    {
        List<AdventFieldData> all = call.Dice.Shuffled(call.Tables.AdventFieldRepository.GetNotRaidGroupDatas(lobby.OperationGroupNum));
        List<AdventFieldData> elite = [.. all.Where(field => field.MainBossType == AdventMainBossType.Elite).DistinctBy(field => field.FieldType).Take(lobby.EliteStageValue)];
        IEnumerable<AdventFieldData> normal = all.Where(field => field.MainBossType == AdventMainBossType.Normal)
            .ExceptBy(elite.Select(field => field.FieldType), field => field.FieldType).Take(lobby.NormalStageValue);
        return [.. elite.Concat(normal).Select(field => field.Id).Order()];
    }

    private static AdventFieldResponse FieldOf(Parade parade)
    {
        March march = parade.March;
        return new AdventFieldResponse
        {
            Field = new AdventField { OperationId = march.OperationId, SelectedFieldIds = [.. march.FieldIds], ClearFieldIds = [.. march.ClearedFieldIds] },
            BossRaid = new BossChain(parade.Player.Call.Tables, march.BossListId).Describe(march, parade.Progress.BeatenBosses.Contains(march.BossListId)),
        };
    }

    /// <summary>It has no transaction id, so giving up what is given up already just tells how things stand.</summary>
    private static AdventAbandonResponse Abandon(Call call)
    {
        Parade parade = Parade.Named(call, call.Path<int>(0));
        if (parade.Progress.March != null)
        {
            parade.EndMarch();
            call.Player.Did(QuestObject.AdventOperationGiveUp);
        }

        return new AdventAbandonResponse { AdventLobby = Describe(parade) };
    }
}
