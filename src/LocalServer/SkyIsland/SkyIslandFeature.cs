using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.SkyIsland;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.SkyIsland;

/// <summary>The islands that come and go. Their stages open one after the other, and every win pays.</summary>
internal sealed class SkyIslandFeature : IFeature
{
    private static readonly BattleMode Mode = new(
        GameMode.Sky_Island, TransactionReason.SkyIslandPrepare, TransactionReason.SkyIslandContinue,
        QvErrorCode.ECS_SKYISLAND_INVALID_HERO, QvErrorCode.ECS_SKYISLAND_NOT_ENOUGH_AP);

    public void Map(Routes routes)
    {
        routes.Map(SkyislandApi.Decks, call => new DecksResponse { Decks = Mode.Of(call.Player).Decks.ConvertAll(deck => deck.As<Deck>()) });
        routes.Map(SkyislandApi.UpdateDeck, UpdateDeck);
        routes.Map(SkyislandApi.GetLobby, Lobby);
        routes.Map(SkyislandApi.GetStage, Stages);
        routes.Map(SkyislandApi.PrepareStage, Prepare).Needs(ContentsType.SkyIsland);
        routes.Map(SkyislandApi.ClearStage, Clear);
        routes.Map(SkyislandApi.FailStage, Fail);
        routes.Map(SkyislandApi.CurseHero, Curse);
        routes.Map(SkyislandApi.ContinueStage, Continue);
    }

    private static DeckResponse UpdateDeck(Call call, DeckUpdateRequest request) =>
        new() { Deck = Mode.Of(call.Player).SaveDeck(Lineup.Of(request.Deck), request.HeroMetaIds).As<Deck>() };

    private static SkyIslandLobbyResponse Lobby(Call call)
    {
        var schedule = new IslandSchedule(call);
        return new SkyIslandLobbyResponse
        {
            // The last refill of the tickets, not the next: the client lights its badge while the player has not looked since.
            SkyIslandResetAt = Calendar.StartOfDay(call.Today),
            SkyIslandNextEventOpenAt = schedule.NextOpeningAt,
            SkyIslandOpens = schedule.Open,
        };
    }

    private static StageResponse Stages(Call call)
    {
        var schedule = new IslandSchedule(call);
        var visits = new IslandVisits(call.Player);
        return new StageResponse
        {
            CurrentTime = call.NowMs,
            ClearedStages = visits.ClearedStages,
            SkyIslandPastOpens = schedule.Past,
            SkyIslandOpens = schedule.Open,
            CursedHeroes = visits.CursedHeroes,
        };
    }

    private static StagePrepareResponse Prepare(Call call, StagePrepareRequest request)
    {
        Player player = call.Player;
        SkyIslandData island = call.Tables.SkyIslandRepository.GetByStageId(request.StageId) ?? throw new Refusal(QvErrorCode.ECS_SKYISLAND_NOT_FOUND_STAGE_META);
        SkyIslandStageData stage = call.Tables.SkyIslandStageRepository.GetOrThrow(request.StageId);
        SkyIslandOpen opening = new IslandSchedule(call).Open.Find(open => open.Id == island.Id)
            ?? throw new Refusal(QvErrorCode.ECS_SKYISLAND_CATNOT_PLAY_STAGE, "The island is away.");
        var visits = new IslandVisits(player);
        int nextStageId = island.MinStageId + visits.Enter(opening).ClearedStages.Count;
        Refusal.If(stage.Id > nextStageId, QvErrorCode.ECS_SKYISLAND_CATNOT_PLAY_STAGE, "The stage before is not won yet.");

        BattleTicket ticket = Mode.Of(player).Begin(stage.Id, Lineup.Of(request.Deck), request.HeroMetaIds, Goods.Energy(island.ApCurrencyId, stage.ApCost));
        Refusal.If(visits.IsAnyBarred(ticket), QvErrorCode.ECS_SKYISLAND_CURSED_HERO);
        player.Did(QuestObject.SkyIslandStageEnter, 1, stage.Id);
        return new StagePrepareResponse
        {
            StageId = stage.Id,
            Deck = request.Deck,
            Ap = new Ap { Id = island.ApCurrencyId, Amount = player.Energies.Count(island.ApCurrencyId) },
        };
    }

    private static StageClearResponse Clear(Call call, StageClearRequest request)
    {
        Player player = call.Player;
        BattleTicket ticket = Mode.Of(player).Win(request.StageId, Lineup.Of(request.Deck));
        SkyIslandStageData stage = call.Tables.SkyIslandStageRepository.GetOrThrow(ticket.StageId);
        BattleLog.CheckWin(request.InGameVerificationLog, ticket, TroopLimits.HealthOfLastWave(call.Tables, stage), call.NowMs);
        var visits = new IslandVisits(player);
        visits.NoteCurses(ticket, request.CursedHeroes);

        SkyIslandData island = visits.IslandOf(ticket);
        List<int> cleared = visits.Of(ticket).ClearedStages;
        if (!cleared.Contains(ticket.StageId))
        {
            cleared.Add(ticket.StageId);
            if (ticket.StageId == island.MaxStageId) player.Did(QuestObject.SkyIslandClear, 1, island.Id);
        }

        player.Did(QuestObject.SkyIslandStageClear, 1, ticket.StageId);
        Receipt won = player.GrantReward(TransactionReason.SkyIslandClear, stage.ClearRewardId);
        return won.Into(new StageClearResponse
        {
            StageId = ticket.StageId,
            ClearedStages = visits.ClearedStages,
            Verified = true,
            TransactionId = request.TransactionId,
            CursedHeroes = visits.CursedHeroes,
        });
    }

    private static StageFailResponse Fail(Call call, StageFailRequest request)
    {
        var visits = new IslandVisits(call.Player);
        visits.NoteCurses(Mode.Of(call.Player).Lose(request.StageId), request.CursedHeroes);
        return new StageFailResponse { StageId = request.StageId, Verified = true, CursedHeroes = visits.CursedHeroes };
    }

    private static CursedHeroesResponse Curse(Call call, CursedHeroesRequest request)
    {
        new IslandVisits(call.Player).NoteCurses(Mode.Of(call.Player).Open(request.StageId), request.CursedHeroes);
        return new CursedHeroesResponse { StageId = request.StageId };
    }

    private static ContinueStageResponse Continue(Call call, ContinueStageRequest request)
    {
        BattleTicket ticket = Mode.Of(call.Player).Continue(request.StageId);
        return new ContinueStageResponse { ContinueCount = ticket.ContinueCount, Consumes = ticket.ContinuePrice };
    }
}
